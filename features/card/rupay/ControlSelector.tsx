/*
 * Draws one setting as a row with a header, a smaller text and a checkbox, and adds a strip with a
 * warning below it while the setting is off. The parent owns the state: `isChecked` comes in as a
 * prop, decides both the tick and the strip, and a change of the checkbox goes back out through
 * `onChecked`.
 */
import { StyleSheet, View } from 'react-native';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ControlSelectorProps {
  header?: string;
  subHeader?: string;
  /** Text below the row, visible while the checkbox is off. */
  warningText?: string;
  /** State of the checkbox. Update it in `onChecked`, because this component doesn't store it. */
  isChecked?: boolean;
  /**
   * Passed to the checkbox as its `onChange`. The parent may ignore the value, as `OnlineUse`
   * does, and work from its own state instead.
   */
  onChecked?: (isChecked: boolean) => void;
}

/**
 * A caller that leaves out `isChecked` gets an unchecked row with the warning strip. The strip
 * depends on `isChecked` alone, not on whether there is a `warningText`.
 */
export function ControlSelector({
  header = '',
  subHeader = '',
  warningText = '',
  isChecked = false,
  onChecked,
}: ControlSelectorProps) {
  // The header is used twice: as visible text and as the label of the checkbox, which stands apart
  // from that text.
  return (
    <View style={styles.whole}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <VynText size="m" fontStyle="semiBold" textAlign="left">
            {header}
          </VynText>
          <VynText size="xs" textAlign="left">
            {subHeader}
          </VynText>
        </View>
        <View style={styles.box}>
          <SquareCheckBox
            label={header}
            size={30}
            fillColor={THEME.bg_button}
            isChecked={isChecked}
            onChange={onChecked}
            CheckBoxStyle={styles.tick}
          />
        </View>
      </View>
      {!isChecked && (
        <View style={styles.warning}>
          <Icon name="error-outline" size={20} color={THEME.text_black} />
          <VynText size="xxxs" textAlign="left" style={styles.warningText}>
            {warningText}
          </VynText>
        </View>
      )}
    </View>
  );
}

/**
 * Has to stay above `styles`, which reads these constants while the module loads.
 */
const { SPACING, BORDER_RADIUS_2 } = DIMENSIONS;

/**
 * The strip is pulled up by `SPACING.m` and padded by `SPACING.m + SPACING.s`, so its content
 * starts `SPACING.s` below the row. Change both values together, or the row covers the warning.
 */
const styles = StyleSheet.create({
  whole: { width: '100%' },
  row: { flexDirection: 'row', borderRadius: BORDER_RADIUS_2, backgroundColor: '#F0F8FF' },
  texts: { width: '85%', padding: SPACING.xl, gap: 5 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tick: { marginRight: SPACING.xl },
  // The warning begins behind the row, so that the warning's background is visible behind the row's round corners.
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.s,
    zIndex: -1,
    marginTop: -SPACING.m,
    paddingTop: SPACING.m + SPACING.s,
    paddingBottom: SPACING.s,
    paddingHorizontal: SPACING.r,
    borderBottomLeftRadius: BORDER_RADIUS_2,
    borderBottomRightRadius: BORDER_RADIUS_2,
    backgroundColor: '#FFF9E4',
  },
  warningText: { flex: 1 },
});
