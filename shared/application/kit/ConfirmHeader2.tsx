/*
 * Lays out an image and a title, with an optional subtitle, in one row. The back arrow is
 * positioned absolutely, so it takes no space in the row. If there is an arrow, the row therefore
 * gets extra top padding of one touch target, which keeps the image and texts below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ConfirmHeader2Props {
  title: string;
  subTitle?: string | null;
  onBackPress?: () => void;
  headerSvgComp: ReactNode;
}

/** Header of a form with an image beside the title. */
export const ConfirmHeader2 = ({ title, subTitle, onBackPress, headerSvgComp }: ConfirmHeader2Props) => (
  <View style={[styles.row, onBackPress && styles.belowArrow]}>
    <View style={styles.picture}>{headerSvgComp}</View>
    <View style={styles.texts}>
      <PageTitle size="r" fontStyle="bold" textAlign="left">
        {title}
      </PageTitle>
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

/**
 * The picture takes a quarter of the row but at least 68, a minimum that applies when the row is
 * narrower than 272. The subtitle is limited to 60% of the screen width, for example 216 on a
 * screen 360 wide.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    paddingTop: ARROW_TOP,
    paddingBottom: DIMENSIONS.SPACING.s,
  },
  belowArrow: { paddingTop: ARROW_TOP + MIN_TOUCH_SIZE },
  arrow: { position: 'absolute', top: ARROW_TOP, left: 0 },
  picture: { width: '25%', minWidth: 68 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  subTitle: { maxWidth: SCREEN_WIDTH * 0.6 },
});
