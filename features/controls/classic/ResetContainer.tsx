/*
 * Shows a row whose button opens the page for setting the PIN of the physical card.
 */
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { ToggleButton } from '../myControls/rowEnds';

export const ResetContainer = ({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) => (
  <ToggleControlBar
    header="Reset Card PIN"
    icon={<ControlBarIcon id="Verified" />}
    centerComp="Set PIN for physical card"
    leftComp={
      <ToggleButton
        text="Reset"
        onPress={() => {
          // The parameter `resetFlowCardPin` tells the PIN page that it was opened for a reset.
          // The event is sent before the page changes.
          analytics.event('Action_ResetCardPin');
          navigation.navigate('SetCardPin', { resetFlowCardPin: true });
        }}
      />
    }
  />
);
