import type { ComponentType } from 'react';
import type { ApplicationTextKey } from '../content/texts/applicationTexts';
import type { MainRouteKey, SubRouteKey } from './RouteKeys';

/** A tab of the footer. */
export interface MainRoute {
  key: MainRouteKey;
  label: ApplicationTextKey;
  /** Key of the tab's icon among the edition's pictures. */
  image: string;
  index: number;
  component: ComponentType;
  /** The page has no title of its own: the frame shows the tab's label. */
  hasHeader?: boolean;
}

/** A page opened from a tab, which stays lit. The training session belongs to none. */
export interface SubRoute {
  key: SubRouteKey;
  rootKey?: MainRouteKey;
  component: ComponentType;
  /** Without the tab bar and the system's own bars. */
  isFullscreen?: boolean;
}

export type Route = MainRoute | SubRoute;
