/*
 * Shows a row in which the customer chooses to pay with reward points. The parent owns the choice:
 * a press anywhere in the row only calls `onChange`, and the tick changes when the parent passes a
 * new `isChecked`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RewardPointsContainer } from './RewardPointsContainer';

interface UseRewardPointsCheckboxProps {
  /**
   * Only displayed, like `value`. Nothing here checks that the two belong together, so the parent
   * must derive both from the same offer.
   */
  points: number;
  /** Value of the points, in rupees. */
  value: number;
  isChecked: boolean;
  /**
   * Receives the requested state: a press while `isChecked` is false passes true.
   */
  onChange: (isChecked: boolean) => void;
}

export const UseRewardPointsCheckbox = ({
  points,
  value,
  isChecked,
  onChange,
}: UseRewardPointsCheckboxProps) => (
  <Touchable
    role="checkbox"
    label={`Use ${points} Reward Points and save ${getMoney(value)}`}
    state={{ checked: isChecked }}
    onPress={() => onChange(!isChecked)}
    style={styles.row}
  >
    <CheckBox isChecked={isChecked} checkType={CHECK_TYPES.CHECK} hasBorder={!isChecked} />
    <View style={styles.texts}>
      <RewardPointsContainer points={points} description="Reward Points" />
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
        {`Save ${getMoney(value)}`}
      </VynText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
