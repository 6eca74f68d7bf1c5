import type { ReactNode } from 'react';
import { AnimationType } from './AnimationType';
import { Reanimated } from './Reanimated';

interface Props {
  animations: AnimationType[];
  children?: ReactNode;
}

/** Lets its content enter once, with each of the effects. */
export const Animation = ({ animations, children }: Props) => (
  <Reanimated
    type="scale"
    magnitude={animations.includes(AnimationType.SCALE) ? 0.6 : 1}
    opacity={animations.includes(AnimationType.OPACITY) ? 0 : 1}
    duration={350}
    active
  >
    {children}
  </Reanimated>
);
