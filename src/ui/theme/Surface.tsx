import { type ReactNode, useContext } from 'react';
import type { ColorValue } from 'react-native';
import { SurfaceContext } from './SurfaceContext';

interface Props {
  /** None over a picture. */
  color: ColorValue | undefined;
  children: ReactNode;
}

/** Tells the texts inside which colour lies under them. */
export const Surface = ({ color, children }: Props) => {
  const below = useContext(SurfaceContext);
  const seen = color === 'transparent' ? below : color;
  return <SurfaceContext value={typeof seen === 'string' ? seen : undefined}>{children}</SurfaceContext>;
};
