import type { ReactNode } from 'react';
import { Headline } from '../src/ui/Headline';
import { Spacer } from '../src/ui/Spacer';
import { Spacing } from '../src/ui/Spacing';

interface Props {
  title: string;
  children: ReactNode;
}

export const Exhibit = ({ title, children }: Props) => (
  <>
    <Headline>{title}</Headline>
    <Spacer spacing={Spacing.S16} />
    {children}
    <Spacer spacing={Spacing.S40} showLine />
  </>
);
