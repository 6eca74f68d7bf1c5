import { StyleSheet, View } from 'react-native';
import { Paragraph } from '../../ui/Paragraph';
import { useTheme } from '../../ui/theme/useTheme';
import { splitScale } from './splitScale';

/** What is asked, and one line for each step of its scale. */
export const QuestionWords = ({ question }: { question: string }) => {
  const { text } = useTheme();
  const { words, steps } = splitScale(question);
  return (
    <>
      <Paragraph>{words}</Paragraph>
      {steps.length > 0 && (
        <View style={styles.scale}>
          {steps.map(step => (
            <Paragraph key={step}>
              <Paragraph style={[styles.number, { color: text.primary }]}>{step.slice(0, 1)}</Paragraph>
              {step.slice(1)}
            </Paragraph>
          ))}
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  scale: { marginTop: 8 },
  number: { fontWeight: 'bold' },
});
