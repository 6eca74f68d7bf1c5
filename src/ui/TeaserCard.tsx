import { Translations } from '../services/Translations';
import { ButtonFilled } from './ButtonFilled';
import { Headline } from './Headline';
import { Label } from './Label';
import { OutlinedCard } from './OutlinedCard';
import { Padding } from './Padding';
import { Paragraph } from './Paragraph';
import { Spacer } from './Spacer';
import { Spacing } from './Spacing';

interface Props {
  question: string;
  title: string;
  description: string;
  buttonLabel?: string;
  onPress: () => void;
}

/** Invites the user to the next step. */
export const TeaserCard = ({ question, title, description, buttonLabel, onPress }: Props) => (
  <OutlinedCard hasOwnButton onPress={onPress} style={{ marginBottom: 20 }}>
    <Padding style={{ flexGrow: 1 }}>
      <Label>{question.toUpperCase()}</Label>
      <Spacer />
      <Headline>{title}</Headline>
      <Spacer spacing={Spacing.S12} />
      <Paragraph>{description}</Paragraph>
      <Spacer spacing={Spacing.S20} />
      <ButtonFilled label={buttonLabel ?? Translations.application('continue')} width="100%" onPress={onPress} />
    </Padding>
  </OutlinedCard>
);
