import { action, makeObservable, observableRef } from 'mobx';

/** One choice of a question. The label is the key of an application text. */
export interface Selectable<Id extends number | string = number | string> {
  readonly id: Id;
  readonly label: string;
}

/** Holds the answer to one question. Each kind has a control of its own. */
export abstract class Input<Value = unknown> {
  /** Controls write it as it is; nothing means unanswered. */
  value: Value;

  constructor(readonly startValue: Value) {
    this.value = startValue;
    makeObservable(this, { value: observableRef, setValue: action });
  }

  /** Takes a stored answer. Fails for one of another kind. */
  setValue(stored: unknown) {
    this.value = stored === null || stored === undefined ? this.startValue : this.read(stored);
  }

  protected abstract read(stored: unknown): Value;
}

export class YesNoInput extends Input<boolean | undefined> {
  constructor() {
    super(undefined);
  }

  protected read(stored: unknown) {
    if (typeof stored !== 'boolean') throw unexpected('yes or no', stored);
    return stored;
  }
}

export class NumericInput extends Input<number | undefined> {
  constructor(startValue?: number) {
    super(startValue);
  }

  protected read(stored: unknown) {
    return readWholeNumber(stored, 0, 10_000);
  }
}

/** In centimetres. */
export class HeightInput extends NumericInput {}

export class RangeInput extends Input<number | undefined> {
  constructor(
    readonly minValue: number,
    readonly maxValue: number,
  ) {
    super(undefined);
  }

  protected read(stored: unknown) {
    return readWholeNumber(stored, this.minValue, this.maxValue);
  }
}

export class SingleSelectionInput<Id extends number = number> extends Input<Selectable<Id> | undefined> {
  constructor(readonly selectables: readonly Selectable<Id>[]) {
    super(undefined);
  }

  protected read(stored: unknown) {
    return findChoice(this.selectables, stored);
  }
}

/** The choices stand in the order in which they were made. */
export class MultiSelectionInput<Id extends string = string> extends Input<readonly Selectable<Id>[]> {
  constructor(readonly selectables: readonly Selectable<Id>[]) {
    super([]);
  }

  protected read(stored: unknown) {
    if (!Array.isArray(stored)) throw unexpected('a list', stored);
    return stored.flatMap(choice => findChoice(this.selectables, choice) ?? []);
  }
}

function readWholeNumber(stored: unknown, min: number, max: number) {
  if (!Number.isFinite(stored)) throw unexpected('a number', stored);
  return Math.min(Math.max(Math.round(stored as number), min), max);
}

/** An unknown choice counts as none. */
function findChoice<Id>(selectables: readonly Selectable<Id & (number | string)>[], stored: unknown) {
  if (typeof stored !== 'object') throw unexpected('a choice', stored);
  return selectables.find(({ id }) => id === (stored as Selectable | null)?.id);
}

/** Answers are health data: the message only tells the kind of what was stored. */
function unexpected(expected: string, stored: unknown) {
  return new TypeError(`expected ${expected}, found ${Array.isArray(stored) ? 'a list' : typeof stored}.`);
}
