import type { NotificationEntry } from '../../stores/NotificationStore';

export interface CardProps {
  notification: NotificationEntry;
  onClose: () => void;
}
