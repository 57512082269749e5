import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ConfirmHeaderProps {
  title: string;
  subTitle?: string | null;
  onBackPress: () => void;
}

/** The head of a form as a coloured bar. */
export const ConfirmHeader = ({ title, subTitle, onBackPress }: ConfirmHeaderProps) => (
  <View style={styles.bar}>
    <BackArrow icon="arrow-back" color={THEME.text_white} onPress={onBackPress} style={styles.barArrow} />
    <VynText
      size="r"
      fontStyle="bold"
      color="white"
      numberOfLines={1}
      adjustsFontSizeToFit
      accessibilityRole="header"
      style={styles.barTitle}
    >
      {title}
    </VynText>
    {subTitle ? (
      <VynText color="white" numberOfLines={2} adjustsFontSizeToFit style={styles.barSubTitle}>
        {subTitle}
      </VynText>
    ) : null}
  </View>
);

/** The head of a form with its picture beside the title. */
export const ConfirmHeader2 = ({
  title,
  subTitle,
  onBackPress,
  headerSvgComp,
}: Omit<ConfirmHeaderProps, 'onBackPress'> & { onBackPress?: () => void; headerSvgComp: ReactNode }) => (
  <View style={[styles.row, onBackPress && styles.belowArrow]}>
    <View style={styles.picture}>{headerSvgComp}</View>
    <View style={styles.texts}>
      <VynText size="r" fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
      {subTitle ? (
        <VynText
          size="xs"
          color={THEME.text_body_main}
          textAlign="left"
          numberOfLines={3}
          adjustsFontSizeToFit
          style={styles.subTitle}
        >
          {subTitle}
        </VynText>
      ) : null}
    </View>
    {onBackPress && (
      <BackArrow icon="arrow-back" color={THEME.text_black} onPress={onBackPress} style={styles.arrow} />
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    width: SCREEN_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.tabs_top_primary,
  },
  barArrow: { position: 'absolute', top: DIMENSIONS.SPACING.s, left: DIMENSIONS.SPACING.r, zIndex: 1 },
  barTitle: { width: SCREEN_WIDTH * 0.8, paddingHorizontal: TOUCH_SIZE },
  barSubTitle: { width: SCREEN_WIDTH * 0.7 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    paddingTop: ARROW_TOP,
    paddingBottom: DIMENSIONS.SPACING.s,
  },
  belowArrow: { paddingTop: ARROW_TOP + TOUCH_SIZE },
  arrow: { position: 'absolute', top: ARROW_TOP, left: 0 },
  picture: { width: '25%', minWidth: 68 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  subTitle: { maxWidth: SCREEN_WIDTH * 0.6 },
});
