/*
 * Draws what the inbox shows when it has no messages: a bell built from SVG shapes, 60% as wide as
 * the screen, with a line of bold text below it.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export const EmptyInbox = () => (
  <View style={styles.page}>
    <Illustration width={SCREEN_WIDTH * 0.6}>
      <Circle cx="160" cy="120" r="104" fill={palette.blueTint} />
      <Path
        d="M160 52a46 46 0 0 1 46 46c0 44 16 52 24 62H90c8-10 24-18 24-62a46 46 0 0 1 46-46z"
        fill={palette.deepBlue}
      />
      <Path d="M142 172a18 18 0 0 0 36 0z" fill={palette.blue} />
      <Rect x="154" y="38" width="12" height="20" rx="6" fill={palette.deepBlue} />
      <Path
        d="M186 70a30 30 0 0 1 8 24"
        stroke={palette.white}
        strokeWidth="6"
        strokeLinecap="round"
        opacity="0.4"
      />
      <Circle cx="246" cy="70" r="7" fill={palette.gold} />
      <Circle cx="74" cy="92" r="5" fill={palette.blue} />
    </Illustration>
    <VynText size="r" fontStyle="bold">
      No Notifications
    </VynText>
  </View>
);

/**
 * The bottom padding counts in the centring: the picture and the text are centred in the height
 * that remains above it. They therefore sit 35 above the middle of the page, half of the padding
 * of 70.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingBottom: 70,
  },
});
