import { Translations } from '../../services/Translations';
import type { CardProps } from './CardProps';
import { Notification } from './Notification';

export const ThanksNotification = ({ notification, onClose }: CardProps) => (
  <Notification
    notification={notification}
    title={Translations.application('thank_you_for_feedback')}
    image={require('../../resources/assets/images/common/progress_medal.png')}
    message={notification.message}
    onClose={onClose}
  />
);
