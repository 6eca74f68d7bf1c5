import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { CycleCategory, CycleQuestion } from '../../plan/cycles';
import { Translations } from '../../services/Translations';
import { OutlinedCard } from '../../ui/OutlinedCard';
import { Paragraph } from '../../ui/Paragraph';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Text } from '../../ui/Text';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';
import { categoryLooks } from './categoryLooks';
import { DataRow } from './DataRow';

interface Props {
  category: CycleCategory;
  /** Of the whole cycle. */
  questions: readonly CycleQuestion[];
  /** Whether each question stands below its name. */
  showsQuestions: boolean;
}

/** A category's score with the answers that make it up. */
export const CycleCategoryCard = ({ category, questions, showsQuestions }: Props) => {
  const { environmentService } = useDependencies();
  const { id, icon, score, change } = category;
  // Every questionnaire stores all questions, the kicks that no tennis player is asked for included.
  const isOfEdition = ({ id }: CycleQuestion) => environmentService.isFlavorVarno || !id.startsWith('yoko_geri');
  return (
    <OutlinedCard style={styles.card}>
      <DataRow
        big
        icon={icon}
        label={Translations.application(id)}
        value={score}
        change={change}
        changeLook={categoryLooks[id]}
      />
      <Spacer spacing={Spacing.S20} showLine />
      <Paragraph style={styles.description}>{Translations.application(`${id}_description`)}</Paragraph>
      <Spacer spacing={Spacing.S20} showLine />
      {questions
        .filter(question => question.categoryId === id && isOfEdition(question))
        .map(question => (
          <Answer
            key={question.id}
            question={question}
            related={questions.find(({ id }) => id === question.relationId)}
            showsQuestions={showsQuestions}
          />
        ))}
    </OutlinedCard>
  );
};

interface AnswerProps {
  question: CycleQuestion;
  related?: CycleQuestion;
  showsQuestions: boolean;
}

/** Opens the questionnaire where this was asked. */
const Answer = ({ question, related, showsQuestions }: AnswerProps) => {
  const { surveyStore } = useDependencies();
  const { id, categoryId, score, change } = question;
  return (
    <Touchable hasWords onPress={() => surveyStore.openQuestion(id)} style={styles.answer}>
      <DataRow
        label={Translations.question(id).name}
        value={score}
        change={change}
        changeLook={categoryId && categoryLooks[categoryId]}
      />
      {showsQuestions && <QuestionText id={id} />}
      {related && (
        <>
          <DataRow
            dimmed
            label={Translations.question(related.id).name}
            value={related.score}
            change={related.change}
            changeLook="earlier value"
          />
          {showsQuestions && <QuestionText id={related.id} />}
        </>
      )}
    </Touchable>
  );
};

const QuestionText = ({ id }: { id: string }) => {
  const { environmentService } = useDependencies();
  const { text } = useTheme();
  const fontSize = environmentService.getAdjustedFontSize(10);
  return (
    <Text style={[styles.question, { fontSize, lineHeight: fontSize * 1.4, color: text.tertiary }]}>
      {Translations.question(id).question}
    </Text>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'column', padding: 15 },
  description: { marginBottom: 4 },
  answer: { paddingVertical: 4 },
  question: { paddingRight: 40, marginTop: -3, marginBottom: 5 },
});
