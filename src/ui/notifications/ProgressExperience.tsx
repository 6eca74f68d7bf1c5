import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import type { ProgressUpdate } from '../../stores/NotificationStore';
import { Animation } from '../Animation';
import { AnimationType } from '../AnimationType';
import { Spacer } from '../Spacer';
import { Spacing } from '../Spacing';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';
import { ProgressBar } from './ProgressBar';

interface Props {
  progress: ProgressUpdate;
}

/** The experience gained, and the level bar that fills with it. */
export const ProgressExperience = ({ progress }: Props) => {
  const { environmentService } = useDependencies();
  const { colors, text } = useTheme();
  const { level, percentage, duration } = useLevelUp(progress);
  const small = { fontSize: environmentService.getAdjustedFontSize(14) };
  const large = { fontSize: environmentService.getAdjustedFontSize(18) };
  return (
    <View>
      {progress.progressionSources.map(({ label, xpReward }) => (
        <View key={label} style={styles.source}>
          <Text style={[small, { color: colors.orange }]}>{`+ ${xpReward}XP `}</Text>
          <Text style={[small, { color: text.tertiary }]}>{`(${label})`}</Text>
        </View>
      ))}
      {progress.progressionSources.length > 0 && <Spacer spacing={Spacing.S16} />}
      <View style={styles.total}>
        <Text style={[large, { color: colors.orange }]}>{`+ ${progress.netXpGain} XP`}</Text>
        <Text style={large}>{`${Translations.application('level')} ${level}`}</Text>
      </View>
      <Spacer />
      <ProgressBar progress={percentage} height={5} color={colors.orange} rounded bezier animationDuration={duration} />
      {level > progress.previousLevel && (
        <View>
          <Spacer spacing={Spacing.S4} />
          <Animation animations={[AnimationType.SCALE, AnimationType.OPACITY]}>
            <Text style={[small, styles.levelUp, { color: text.tertiary }]}>
              {Translations.application('level_up')}
            </Text>
          </Animation>
        </View>
      )}
    </View>
  );
};

const fillingTime = 1000;

/** Fills the bar once for each level that was passed, then up to where the new level stands. */
function useLevelUp(progress: ProgressUpdate) {
  const { previousLevel, previousRelativeXpPercentage, nextLevel, nextRelativeXpPercentage } = progress;
  const start = { level: previousLevel, percentage: previousRelativeXpPercentage, duration: 0 };
  const [shown, setShown] = useState(start);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the update stands for its fields.
  useEffect(() => {
    let alarm: ReturnType<typeof setTimeout>;
    const after = (wait: number, next: () => void) => {
      alarm = setTimeout(next, wait);
    };
    const fill = (level: number) => {
      if (level >= nextLevel) {
        setShown({ level, percentage: nextRelativeXpPercentage, duration: fillingTime });
        return;
      }
      setShown({ level, percentage: 100, duration: fillingTime });
      after(fillingTime + 100, () => {
        setShown({ level, percentage: 0, duration: 0 });
        after(50, () => {
          setShown({ level: level + 1, percentage: 0, duration: 0 });
          after(200, () => fill(level + 1));
        });
      });
    };

    setShown(start);
    after(200, () => fill(previousLevel));
    return () => clearTimeout(alarm);
  }, [progress]);

  return shown;
}

const styles = StyleSheet.create({
  source: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  total: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  levelUp: { textAlign: 'right' },
});
