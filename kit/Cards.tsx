import { StyleSheet, View } from 'react-native';
import { Card } from '../src/ui/Card';
import { CornerButton } from '../src/ui/CornerButton';
import { Headline } from '../src/ui/Headline';
import { Label } from '../src/ui/Label';
import { CachedImage } from '../src/ui/media/CachedImage';
import { CachedVideoPlain } from '../src/ui/media/CachedVideoPlain';
import { Padding } from '../src/ui/Padding';
import { Paragraph } from '../src/ui/Paragraph';
import { Spacer } from '../src/ui/Spacer';
import { Spacing } from '../src/ui/Spacing';
import { TitledCard } from '../src/ui/TitledCard';
import { kitMedia } from './createKitDependencies';
import { Exhibit } from './Exhibit';

export const Cards = () => (
  <Exhibit title="Cards and media">
    <View>
      <Card hasWords onPress={() => {}}>
        <CachedImage metadata={kitMedia.picture} style={styles.picture} />
        <Padding padding={15}>
          <Label>STRENGTH</Label>
          <Headline small numberOfLines={1}>
            Morning strength
          </Headline>
          <Paragraph>45 minutes</Paragraph>
        </Padding>
      </Card>
      <CornerButton label="Edit" icon="tune" size={28} color="#848484" onPress={() => {}} />
    </View>
    <Spacer />
    <TitledCard labelTitle="Your rank" labelAction="Ranks" onPress={() => {}}>
      <Paragraph>Level 12</Paragraph>
    </TitledCard>
    <Spacer />
    <View style={styles.row}>
      <CachedImage metadata={kitMedia.onTheWay} style={styles.picture} />
      <CachedImage metadata={kitMedia.missing} style={styles.picture} />
    </View>
    <Spacer spacing={Spacing.S16} />
    <CachedVideoPlain video={kitMedia.film} placeholder={kitMedia.picture} width="100%" height={200} />
    <Spacer spacing={Spacing.S16} />
    <CachedVideoPlain video={kitMedia.missing} placeholder={kitMedia.picture} width="100%" height={160} />
  </Exhibit>
);

const styles = StyleSheet.create({
  picture: { width: 135, height: 110 },
  row: { flexDirection: 'row', gap: 12 },
});
