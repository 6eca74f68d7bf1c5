import type { ReactNode } from 'react';

export interface ModalLayerProps {
  /** The dialog's name for a screen reader. */
  label: string;
  /** Without it the user can't close the layer. */
  onRequestClose?: () => void;
  children: ReactNode;
}
