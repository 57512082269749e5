/*
 * Shows the status of a fixed deposit as a card that opens the status screen when pressed.
 * `FdStatus` supplies the heading, the subtitle and the look of the badge, while the layout and
 * the drawing are defined here. The texts and the badge are worked out once and stay the same
 * while the banner is mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { FdStatus } from '../../../../shared/fd/FdStatus';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Illustration } from '../../../../ui/illustrations/Illustration';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

export function FDStatusBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // The initializer runs on mount alone, so later renders don't create another `FdStatus`. A
  // status that changes afterwards shows once the banner is mounted again.
  const [{ header, subTitle, badge }] = useState(() => {
    const status = new FdStatus();
    // Both parts come from the same `FdStatus` instance, so the texts and the badge are read
    // together.
    return { ...status.getBannerUi(), badge: status.getStatusBtn('DIAGONAL_ROUNDED_BTN') };
  });
  // The order of the badge's styles matters, because later ones win: the status colour replaces a
  // background in `containerStyle`, and the local padding replaces the padding there.
  return (
    <Touchable onPress={() => navigation.navigate('FDStatusScreen')} style={styles.card}>
      <View style={[badge.containerStyle, { backgroundColor: badge.style.backgroundColor }, styles.badge]}>
        <VynText size={badge.fontSize} fontStyle="bold" color={badge.style.textColor}>
          {badge.text}
        </VynText>
      </View>
      <DepositIllustration />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {header}
        </VynText>
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
          {subTitle}
        </VynText>
      </View>
      <RoundIcon name="chevron-right" size={32} />
    </Touchable>
  );
}

/**
 * Takes a fifth of the container width. Later shapes are painted over earlier ones, so the pale
 * circle must come first and the white disc before the plus sign on it.
 */
const DepositIllustration = () => (
  <Illustration width={DIMENSIONS.CONTAINER_WIDTH * 0.2}>
    <Circle cx="160" cy="120" r="112" fill={palette.blueTint} />
    <Rect x="76" y="62" width="168" height="124" rx="16" fill={palette.deepBlue} />
    <Circle cx="160" cy="124" r="36" fill={palette.white} />
    <Path d="M160 100v48M136 124h48" stroke={palette.blue} strokeWidth="8" strokeLinecap="round" />
    <Path d="M96 186v16M224 186v16" stroke={palette.deepBlue} strokeWidth="14" strokeLinecap="round" />
    <Circle cx="236" cy="70" r="26" fill={palette.gold} />
  </Illustration>
);

/**
 * `overflow: 'hidden'` clips the badge to the card's rounded corners. The texts have `flex: 1`, so
 * they take the width that the drawing and the arrow leave.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.xl,
    paddingBottom: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.bg_less_prone,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    overflow: 'hidden',
  },
  badge: { paddingHorizontal: 18, paddingVertical: 4 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  text: { lineHeight: 17 },
});
