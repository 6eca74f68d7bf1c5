import { Platform } from 'react-native';

interface KeyEvent {
  key: string;
  currentTarget: HTMLElement;
  preventDefault(): void;
}

/** For a row of choices that exclude each other: in browsers the arrow keys lead from one to the next and choose it. */
export const chosenByArrowKeys = (Platform.OS === 'web' && { onKeyDown: chooseNext }) as object;

function chooseNext(event: KeyEvent) {
  const step = steps[event.key];
  if (!step) return;
  event.preventDefault();
  const choices = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
  const current = choices.indexOf(document.activeElement as HTMLElement);
  const next = choices[(current + step + choices.length) % choices.length];
  next?.focus();
  next?.click();
}

const steps: Record<string, number> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };
