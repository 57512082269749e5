/*
 * Shows the current overlimit setting and asks the caller to open the confirmation for the
 * opposite one. The row never changes the setting itself: the switch follows `allowOverLimit`, so
 * it moves only after the caller passes a new value. While the setting is loading, a placeholder
 * takes the place of the row.
 */
import { StyleSheet } from 'react-native';
import { ControlStateIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { ToggleControlBarSwitch } from '../myControls/rowEnds';

/**
 * Serves as the header and as the label of either switch, so screen readers hear the same name in
 * both states.
 */
const title = 'Overlimit Spends';

interface VelocityCardsOthersProps {
  controlName: string;
  /**
   * Receives the wanted setting and not the current one. If overlimit spends are active, a press
   * passes false.
   */
  handleShowModal: (controlName: string, value: boolean) => void;
  showLoader: boolean;
  allowOverLimit: boolean;
  /** True if the bank currently doesn't let customers change the overlimit setting. */
  overLimitLocked: boolean;
}

/** Row with the switch for overlimit spends: purchases slightly above the credit limit. */
export function VelocityCardsOthers({
  controlName,
  handleShowModal,
  showLoader,
  allowOverLimit,
  overLimitLocked,
}: VelocityCardsOthersProps) {
  // Comes before the other props are used, so a setting that isn't loaded yet is never shown as
  // inactive.
  if (showLoader) return <Skeleton style={styles.placeholder} />;
  return (
    <ToggleControlBar
      header={title}
      icon={
        <ControlStateIcon
          id="OverLimit"
          isOn={allowOverLimit && !overLimitLocked}
          isLocked={overLimitLocked}
        />
      }
      centerComp={
        overLimitLocked
          ? 'Currently we are not allowing over the limit spends.'
          : 'Allows us to approve purchases when you spend a little over your available limit (charges apply)'
      }
      leftComp={
        overLimitLocked ? (
          <VynSwitch label={title} disabled />
        ) : (
          <ToggleControlBarSwitch
            label={title}
            text={allowOverLimit ? 'Active' : 'Inactive'}
            textColor={allowOverLimit ? THEME.state_success : THEME.state_failed}
            value={allowOverLimit}
            onToggle={() => handleShowModal(controlName, !allowOverLimit)}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  placeholder: { height: 96, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
});
