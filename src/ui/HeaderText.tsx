import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { capitalize } from '../services/capitalize';
import { Translations } from '../services/Translations';
import { elevation } from './elevation';
import { headingLevel } from './headingLevel';
import { Icon } from './Icon';
import { Reanimated } from './Reanimated';
import { SpaceBetween } from './SpaceBetween';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { Surface } from './theme/Surface';
import { useTheme } from './theme/useTheme';

interface Props {
  title: string;
  subtitle?: string;
  onBack?: () => void;
  actions?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The bar at the top of a page or dialog. */
export const HeaderText = ({ title, subtitle, onBack, actions, style }: Props) => {
  const { environmentService } = useDependencies();
  const { fill, stroke, text } = useTheme();
  const bar = { height: environmentService.getAdjustedViewSize(64), backgroundColor: fill.medium };
  const fontSize = environmentService.getAdjustedFontSize(28);
  return (
    <Surface color={StyleSheet.flatten([bar, style]).backgroundColor}>
      <View style={[styles.bar, bar, style]}>
        {onBack && (
          <Touchable label={Translations.application('back')} onPress={onBack} hitSlop={30} style={styles.back}>
            <Icon name="arrow-back" size={environmentService.getAdjustedIconSize(28)} color={stroke.medium} />
          </Touchable>
        )}
        <SpaceBetween style={styles.row}>
          <View style={styles.titles}>
            <Reanimated type="from-right" magnitude={25} duration={300} active style={styles.title}>
              <Text {...headingLevel(1)} numberOfLines={1} style={[styles.bold, { fontSize }]}>
                {capitalize(title)}
              </Text>
            </Reanimated>
            {subtitle && (
              <Reanimated type="from-right" magnitude={50} delay={100} duration={400} active style={styles.title}>
                <Text numberOfLines={1} style={[styles.light, { fontSize, color: text.secondary }]}>
                  {` ${capitalize(subtitle)}`}
                </Text>
              </Reanimated>
            )}
          </View>
          {actions && <View style={styles.actions}>{actions}</View>}
        </SpaceBetween>
      </View>
    </Surface>
  );
};

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 8,
    paddingRight: 20,
    ...elevation(5),
    zIndex: 10,
  },
  back: { marginLeft: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  titles: { flexDirection: 'row', marginLeft: 10, flexShrink: 1 },
  title: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
  // A leading blank stands between title and subtitle; browsers drop it otherwise.
  light: { fontFamily: 'Roboto-Light', whiteSpace: 'pre' } as TextStyle,
  actions: { marginLeft: 10, justifyContent: 'center' },
});
