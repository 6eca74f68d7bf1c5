import { Translations } from '../../services/Translations';
import type { CardProps } from './CardProps';
import { Notification } from './Notification';

const longestMessage = 500;

export const NotificationError = ({ notification, onClose }: CardProps) => (
  <Notification
    notification={notification}
    title={Translations.application('error')}
    message={notification.message?.slice(0, longestMessage)}
    onClose={onClose}
  />
);
