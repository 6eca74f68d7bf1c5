import { useEffect } from 'react';
import { onKeys } from '../../platform/keyboard/onKeys';
import type { ButtonProps } from '../../ui/ButtonBody';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { useSessionFrame } from './useSessionFrame';

/** The press that the session waits for. The Enter key and the space bar do it too, wherever the focus is. */
export const MainButton = (props: ButtonProps) => {
  const { scale, buttonScale } = useSessionFrame();
  const { disabled, onPress } = props;
  useEffect(() => (disabled ? undefined : onKeys({ Enter: onPress, ' ': onPress })));
  return <ButtonFilled scale={buttonScale} style={{ minWidth: 104 * scale, alignSelf: 'auto' }} {...props} />;
};
