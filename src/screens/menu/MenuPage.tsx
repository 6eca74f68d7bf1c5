import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { DialogState } from '../../model/DialogState';
import { Dialog } from '../../ui/Dialog';
import { Padding } from '../../ui/Padding';
import { scrollableByKeyboard } from '../../ui/scrollableByKeyboard';

interface Props {
  state: DialogState;
  title: string;
  /** There is nothing to press. */
  isReadOnly?: boolean;
  children: ReactNode;
}

/** A dialog that covers the menu and scrolls. */
export const MenuPage = ({ state, title, isReadOnly = false, children }: Props) => (
  <Dialog state={state} title={title} fullscreen>
    <ScrollView {...(isReadOnly && scrollableByKeyboard(title))}>
      <Padding>{children}</Padding>
    </ScrollView>
  </Dialog>
);
