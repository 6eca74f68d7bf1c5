import { Translations } from '../../services/Translations';
import { Paragraph } from '../Paragraph';
import { Spacer } from '../Spacer';
import { Spacing } from '../Spacing';
import type { CardProps } from './CardProps';
import { Notification } from './Notification';
import { ProgressExperience } from './ProgressExperience';
import { Subtitle } from './Subtitle';

export const ProgressNotification = ({ notification, onClose }: CardProps) => {
  const { subtitle, message, progress } = notification;
  return (
    <Notification
      notification={notification}
      title={Translations.application('progress')}
      image={require('../../resources/assets/images/common/progress_arrows.png')}
      content={
        <>
          <Subtitle text={subtitle} />
          <Spacer spacing={Spacing.S4} />
          <Paragraph>{message}</Paragraph>
          {progress && (
            <>
              <Spacer />
              <ProgressExperience progress={progress} />
            </>
          )}
        </>
      }
      message={message}
      onClose={onClose}
    />
  );
};
