import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Ground, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { KitIllustration, ScanIllustration } from '../plastic/pictures';

interface StoryComponentProps {
  /**
   * Array whose length sets the number of pages: one page for each entry, and a closing page that repeats the last
   * picture. The entries themselves aren't used.
   */
  storyImageData: readonly unknown[];
  /** Text of each page. If there are more pages than texts, the remaining pages show the last text. */
  storyTextData: readonly string[];
  width: number;
  contentContainerStyles?: StyleProp<ViewStyle>;
  outerProgressBarStyles?: StyleProp<ViewStyle>;
  innerProgressBarStyles?: StyleProp<ViewStyle>;
}

const PinIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ground />
    <Sparks />
    <Rect x="84" y="62" width="152" height="98" rx="12" fill={palette.deepBlue} />
    <Rect x="100" y="80" width="28" height="20" rx="4" fill={palette.gold} />
    <Rect x="104" y="138" width="112" height="44" rx="12" fill={palette.white} />
    {[122, 147, 172, 197].map((x) => (
      <Circle key={x} cx={x} cy="160" r="6" fill={palette.blue} />
    ))}
  </Illustration>
);

const drawings = [KitIllustration, ScanIllustration, PinIllustration];

/**
 * Guide that explains step by step what to do with a new card. A tap on the right half opens the next page, and a tap
 * on the left half opens the previous page.
 */
export function StoryComponent({
  storyImageData: { length },
  storyTextData,
  width,
  contentContainerStyles,
  outerProgressBarStyles,
  innerProgressBarStyles,
}: StoryComponentProps) {
  const [page, setPage] = useState(0);
  const Drawing = drawings[Math.min(page, length - 1)];
  // The last two pages show the same picture, so going back from the last page skips the page before it.
  const goBack = () => setPage(Math.max(page - (page === length ? 2 : 1), 0));
  return (
    <View style={[styles.story, { width }, contentContainerStyles]}>
      <View style={[styles.track, outerProgressBarStyles]}>
        <View
          style={[styles.progress, { width: (width * (page + 1)) / (length + 1) }, innerProgressBarStyles]}
        />
      </View>
      <VynText size="m" fontStyle="bold" style={styles.text}>
        {storyTextData[Math.min(page, storyTextData.length - 1)]}
      </VynText>
      {Drawing && <Drawing width={width * 0.85} />}
      <View style={styles.zones}>
        <Touchable
          label="Back"
          disabled={page === 0}
          pressedOpacity={1}
          onPress={goBack}
          style={styles.zone}
        />
        <Touchable
          label="Next"
          disabled={page >= length}
          pressedOpacity={1}
          onPress={() => setPage(page + 1)}
          style={styles.zone}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  story: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
    overflow: 'hidden',
  },
  track: { alignSelf: 'stretch', height: 8, backgroundColor: THEME.light_grey },
  progress: {
    height: 8,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: THEME.bg_black,
  },
  text: { width: '95%' },
  zones: { ...StyleSheet.absoluteFill, flexDirection: 'row', borderWidth: 1, borderColor: '#e0e0e0' },
  zone: { flex: 1 },
});
