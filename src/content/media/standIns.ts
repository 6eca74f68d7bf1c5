import { appFiles } from '../../platform/appFiles/appFiles';
import { standInPictures } from '../../resources/standInPictures';
import deployment from './deployment.json';
import { exerciseKinds } from './exerciseKinds';
import type { MediaEntry } from './MediaEntry';

type Kind = keyof typeof exerciseKinds;

const hashes: Readonly<Record<string, string>> = deployment.standIns;
const entries = new Map<Kind, MediaEntry>();
let kinds: ReadonlyMap<string, Kind> | undefined;

/** A neutral picture for exercises that aren't filmed. It ships with the app. */
export function standIn(kind: Kind): MediaEntry {
  const entry = entries.get(kind) ?? makeEntry(kind);
  entries.set(kind, entry);
  return entry;
}

export function standInOf(exercise: string): MediaEntry | undefined {
  kinds ??= readKinds();
  const kind = kinds.get(exercise.replace(/_seq_\d\d$/, '_seq'));
  return kind && standIn(kind);
}

function makeEntry(kind: Kind): MediaEntry {
  const [still, thumbnail] = standInPictures[kind]().map((picture, i) => ({
    filename: `stand_ins.${kind}.${hashes[kind]?.split(' ')[i]}.jpg`,
    url: appFiles.addressOf(picture),
  }));
  return { placeholders: still && [still], videos: [], thumbnail };
}

function readKinds() {
  const lists = Object.entries(exerciseKinds) as [Kind, string][];
  return new Map(
    lists.flatMap(([kind, exercises]) => exercises.split(/\s+/).map(exercise => [exercise, kind] as const)),
  );
}
