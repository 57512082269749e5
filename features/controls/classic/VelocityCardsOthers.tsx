import { StyleSheet } from 'react-native';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import { ControlRow } from './ControlRow';

interface VelocityCardsOthersProps {
  controlName: string;
  handleShowModal: (controlName: string, value: boolean) => void;
  showLoader: boolean;
  allowOverLimit: boolean;
  /** The bank doesn't offer it now. */
  overLimitLocked: boolean;
}

/** Whether purchases a little over the limit are approved. */
export function VelocityCardsOthers({
  controlName,
  handleShowModal,
  showLoader,
  allowOverLimit,
  overLimitLocked,
}: VelocityCardsOthersProps) {
  if (showLoader) return <Skeleton style={styles.placeholder} />;
  const isOn = allowOverLimit && !overLimitLocked;
  return (
    <ControlRow
      icon="OverLimit"
      isOn={isOn}
      isLocked={overLimitLocked}
      title="Overlimit Spends"
      text={
        overLimitLocked
          ? 'Currently we are not allowing over the limit spends.'
          : 'Allows us to approve purchases when you spend a little over your available limit (charges apply)'
      }
    >
      {!overLimitLocked && (
        <VynText size="xxs" fontStyle="semiBold" color={isOn ? THEME.state_success : THEME.state_failed}>
          {isOn ? 'Active' : 'Inactive'}
        </VynText>
      )}
      <VynSwitch
        value={isOn}
        disabled={overLimitLocked}
        onToggle={() => handleShowModal(controlName, !allowOverLimit)}
        label="Overlimit Spends"
      />
    </ControlRow>
  );
}

const styles = StyleSheet.create({
  placeholder: { height: 96, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
});
