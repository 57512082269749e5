import { ControlStateIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import type { TransactionControl } from './useControlsServices';

const icons: Readonly<Record<TransactionControl['allowKeyName'], string>> = {
  allowInternational: 'POS',
  allowEcom: 'Ecom',
  allowContactless: 'Contactless',
  allowDebit: 'QuorvelStatus',
};

interface ChannelControlProps {
  control: TransactionControl;
  /** Called when the customer presses the switch. The switch only moves after the backend has confirmed the change. */
  onToggle: (control: TransactionControl) => void;
}

/** Switch with which the main card holder allows or blocks a type of payment for a family member. */
export function ChannelControl({ control, onToggle }: ChannelControlProps) {
  const { title, allowKeyName, isLockedByParent } = control;
  return (
    <ToggleControlBar
      header={title}
      icon={<ControlStateIcon id={icons[allowKeyName]} isOn={!isLockedByParent} />}
      centerComp={
        <VynText
          size="xxs"
          fontStyle="semiBold"
          color={isLockedByParent ? THEME.state_inactive : THEME.state_active}
        >
          {isLockedByParent ? 'Inactive' : 'Active'}
        </VynText>
      }
      leftComp={<VynSwitch label={title} value={!isLockedByParent} onToggle={() => onToggle(control)} />}
    />
  );
}
