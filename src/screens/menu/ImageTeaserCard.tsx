import { LinearGradient } from 'expo-linear-gradient';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { ThemeType } from '../../resources/Theme';
import { Card } from '../../ui/Card';
import { Headline } from '../../ui/Headline';
import { Icon } from '../../ui/Icon';
import { Image } from '../../ui/Image';
import { Label } from '../../ui/Label';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Surface } from '../../ui/theme/Surface';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  source: ImageSourcePropType;
  title: string;
  label?: string;
  /** For phones. */
  height?: number;
  onPress: () => void;
}

/** A picture to press, with its title at the lower edge. */
export const ImageTeaserCard = ({ source, title, label, height = 180, onPress }: Props) => {
  const { environmentService } = useDependencies();
  const { text, type } = useTheme();
  const shade = type === ThemeType.DARK ? '0, 0, 0' : '255, 255, 255';
  const space = environmentService.getAdjustedSpacings(15);
  return (
    <Card hasWords onPress={onPress}>
      <View style={[styles.frame, { height: environmentService.getAdjustedViewSize(height) }]}>
        <Image source={source} ratio={2} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={[`rgba(${shade}, 0)`, `rgba(${shade}, 0.75)`, `rgba(${shade}, 0.85)`]}
          locations={[0, 0.35, 1]}
          style={[styles.words, { padding: space, paddingTop: 3 * space }]}
        >
          <Surface color={`rgb(${shade})`}>
            <View style={styles.titles}>
              {label && (
                <>
                  <Label>{label.toUpperCase()}</Label>
                  <Spacer spacing={Spacing.S4} />
                </>
              )}
              <Headline>{title}</Headline>
            </View>
          </Surface>
          <Icon name="chevron-right" size={environmentService.getAdjustedIconSize(32)} color={text.primary} />
        </LinearGradient>
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  frame: { width: '100%' },
  words: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  titles: { flexShrink: 1 },
});
