import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { analytics } from '../../../platform/analytics';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ControlRow } from './ControlRow';

/** The row that leads to a new card PIN. */
export const ResetContainer = ({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) => (
  <ControlRow icon="Verified" isOn title="Reset Card PIN" text="Set pin for physical card">
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text="Reset"
      width="auto"
      height={36}
      onPress={() => {
        analytics.event('Action_ResetCardPin');
        navigation.navigate('SetCardPin', { resetFlowCardPin: true });
      }}
    />
  </ControlRow>
);
