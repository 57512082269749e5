/*
 * Draws the square mark in front of a step, with colours chosen by the step's status.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * KycSteps derives these values from the overall status of the KYC.
 */
export type StepStatus = 'incomplete' | 'pending' | 'complete';

/**
 * The Record type makes the compiler demand an entry here for every new status.
 */
const looks: Record<StepStatus, { backgroundColor: string; color: string }> = {
  incomplete: { backgroundColor: THEME.bg_less_prone, color: THEME.text_black },
  pending: { backgroundColor: THEME.state_pending, color: THEME.text_white },
  complete: { backgroundColor: THEME.state_success, color: THEME.text_white },
};

/** Shows the number of a step, or a check mark if the step is complete. */
export function IdState({ status, index }: { status: StepStatus; index: number }) {
  const { backgroundColor, color } = looks[status];
  return (
    <View style={[styles.mark, { backgroundColor }]}>
      {status === 'complete' ? (
        <Icon name="check" size={20} color={color} />
      ) : (
        <VynText fontStyle="bold" color={color}>
          {index}
        </VynText>
      )}
    </View>
  );
}

/**
 * KycSteps aligns its dashed line with this size: half of 36 is 18, where the line starts. Change
 * both together.
 */
const styles = StyleSheet.create({
  mark: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    ...SHADOW.level_1,
  },
});
