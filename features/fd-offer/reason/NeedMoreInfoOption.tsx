/*
 * Draws a card with an icon, a label and either one text or a list of points. `isActive` controls
 * everything that differs for an option that can't be chosen: the press is disabled, the row is
 * faded, the arrow turns grey and a "Not applicable" tag appears. The component keeps no state and
 * leaves the action to `handler`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NeedMoreInfoOptionProps {
  logo: IconName;
  /**
   * Shown as the title, and part of the text by which the tests find the button.
   */
  label: string;
  /** Text of the option. An array is shown as a list. */
  text: string | readonly string[];
  /**
   * May be left out for an inactive option, since its `Touchable` is disabled. An active option
   * without a handler would look available but do nothing when pressed.
   */
  handler?: () => void;
  /** False if the option isn't available to this applicant. */
  isActive: boolean;
}

/** Shows one way to get the card, such as a fixed deposit. */
export const NeedMoreInfoOption = ({ logo, label, text, handler, isActive }: NeedMoreInfoOptionProps) => (
  <Touchable disabled={!isActive} onPress={handler} style={styles.card}>
    <View style={[styles.row, !isActive && styles.faded]}>
      <RoundIcon name={logo} size={44} />
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" textAlign="left">
          {label}
        </VynText>
        {typeof text === 'string' ? (
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.line}>
            {text}
          </VynText>
        ) : (
          text.map((point) => (
            <View key={point} style={styles.point}>
              <View style={styles.dot} />
              <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.pointText}>
                {point}
              </VynText>
            </View>
          ))
        )}
      </View>
      <RoundIcon
        name="chevron-right"
        size={28}
        {...(!isActive && { color: palette.muted, backgroundColor: palette.line })}
      />
    </View>
    {!isActive && (
      <View style={styles.tag}>
        <VynText size="xxxs" fontStyle="semiBold" color={THEME.text_inactive}>
          Not applicable
        </VynText>
      </View>
    )}
  </Touchable>
);

/**
 * Half of this is the radius, 2.5, which makes the dot round. With a line height of 18, the dot
 * would be centred on the first line at (18 - 5) / 2 = 6.5, and the top margin of 6 comes close to
 * that.
 */
const DOT = 5;
/**
 * `faded` belongs to the row and not to the card, so the tag keeps its full opacity. The tag lies
 * in the bottom right corner of the card, outside the layout of the row. `overflow: 'hidden'` cuts
 * its square corner to the rounded corner of the card.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.l,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  faded: { opacity: 0.5 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { lineHeight: 18 },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  dot: { width: DOT, height: DOT, marginTop: 6, borderRadius: DOT / 2, backgroundColor: THEME.bg_black },
  pointText: { flex: 1, lineHeight: 18 },
  tag: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderTopLeftRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.button_inactive,
  },
});
