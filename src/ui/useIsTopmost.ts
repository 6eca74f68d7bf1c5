import { type IObservableArray, observable } from 'mobx';
import { createContext, useContext, useLayoutEffect, useState } from 'react';
import type { DialogState } from '../model/DialogState';

/** How many open dialogs lie around a view. */
export const DialogDepthContext = createContext(0);

interface Place {
  depth: number;
}

const placesOfStates = new WeakMap<DialogState, IObservableArray<Place>>();

/**
 * Several screens and dialogs may hold a dialog for the same state. Only the one that lies on top opens: among equally
 * deep ones, the last to come.
 */
export function useIsTopmost(state: DialogState): boolean {
  const depth = useContext(DialogDepthContext);
  const [place] = useState<Place>({ depth });
  const places = getPlaces(state);

  useLayoutEffect(() => {
    places.push(place);
    return () => {
      places.remove(place);
    };
  }, [places, place]);

  const isPlaced = places.includes(place);
  const laterOnes = isPlaced ? places.slice(places.indexOf(place) + 1) : [];
  return !places.some(other => other.depth > depth) && !laterOnes.some(other => other.depth === depth);
}

function getPlaces(state: DialogState): IObservableArray<Place> {
  const known = placesOfStates.get(state);
  if (known) return known;
  const places = observable<Place>([], { deep: false });
  placesOfStates.set(state, places);
  return places;
}
