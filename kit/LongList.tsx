import { useDependencies } from '../src/dependencies/useDependencies';
import { Assets } from '../src/resources/Assets';
import { Card } from '../src/ui/Card';
import { HeaderImage } from '../src/ui/HeaderImage';
import { HeaderText } from '../src/ui/HeaderText';
import { Headline } from '../src/ui/Headline';
import { CachedImage } from '../src/ui/media/CachedImage';
import { Padding } from '../src/ui/Padding';
import { Paragraph } from '../src/ui/Paragraph';
import { Screen } from '../src/ui/Screen';
import { Spacer } from '../src/ui/Spacer';
import { StickyList } from '../src/ui/StickyList';
import { kitMedia } from './createKitDependencies';

const rows = Array.from({ length: 1000 }, (_, index) => `Workout ${index + 1}`);

/** A thousand rows under pinned headers. */
export const LongList = () => {
  const { environmentService } = useDependencies();
  const offset = Number(new URLSearchParams(globalThis.location?.search ?? '').get('offset') ?? 0);
  return (
    <Screen showHeader={false}>
      <StickyList
        headers={[{ scrollOffset: 168, element: <HeaderText title="A thousand workouts" /> }]}
        initialScrollOffset={offset}
        onScrollEnd={end => console.log('rests at', end)}
        data={rows}
        ItemSeparatorComponent={Spacer}
        ListHeaderComponent={
          <>
            <HeaderImage
              imageSource={Assets.image(environmentService.buildFlavor).workouts_header}
              title="A thousand workouts"
            />
            <Padding />
          </>
        }
        renderItem={({ item }) => (
          <Card hasWords onPress={() => {}} style={{ marginHorizontal: 20 }}>
            <CachedImage metadata={kitMedia.picture} style={{ width: 135, height: 110 }} />
            <Padding padding={15}>
              <Headline small>{item}</Headline>
              <Paragraph>45 minutes</Paragraph>
            </Padding>
          </Card>
        )}
      />
    </Screen>
  );
};
