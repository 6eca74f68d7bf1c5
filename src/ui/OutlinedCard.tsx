import type { ComponentProps } from 'react';
import { Card } from './Card';
import { elevation } from './elevation';
import { useTheme } from './theme/useTheme';

/** A card that lies flat on the page, within a line. */
export const OutlinedCard = ({ style, ...props }: ComponentProps<typeof Card>) => {
  const { stroke } = useTheme();
  const outline = { backgroundColor: 'transparent', borderWidth: 1.5, borderColor: stroke.subtle, ...elevation(0) };
  return <Card {...props} style={[outline, style]} />;
};
