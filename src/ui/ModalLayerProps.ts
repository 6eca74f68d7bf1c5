import type { ReactNode } from 'react';

export interface ModalLayerProps {
  /** The dialog's name for a screen reader. */
  label: string;
  onRequestClose: () => void;
  children: ReactNode;
}
