/*
 * Shows whether the card can be used and passes a press on the switch to the caller. There are two
 * independent locks, the customer's own and that of the main card holder, and the switch is on
 * only if neither is set. The main card holder's lock takes precedence in the texts and on a
 * press, which then opens an explanation and doesn't call the caller.
 */
import { useState } from 'react';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { analytics } from '../../../platform/analytics';
import { ControlStateIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ToggleControlBarSwitch } from '../myControls/rowEnds';
import { LockedByParentModal, parentsFirstName } from './LockedByParentModal';

interface QuorvelStatusControlProps {
  lock: boolean;
  /** True if the main card holder has locked the card. */
  lockedByParent: boolean;
  /** Text for the card's status. `color` is the text's color while the card isn't locked. */
  status: string;
  color: string;
  onChange: () => void;
}

/**
 * The name can be empty while the family data isn't loaded, so the text falls back to "your family
 * member".
 */
function textOf(lock: boolean, lockedByParent: boolean): string {
  if (!lockedByParent)
    return lock ? 'Activate to start using Quorvel' : 'Lost/Stolen Card? Lock card temporarily';
  const name = parentsFirstName();
  return name ? `Ask ${name} to activate your card ` : 'Ask your family member to activate your card.';
}

export function QuorvelStatusControl({
  lock,
  lockedByParent,
  status,
  color,
  onChange,
}: QuorvelStatusControlProps) {
  const [isExplained, setIsExplained] = useState(false);
  const isMainHolder = useIsMainHolder();
  // Example: `lock` false and `lockedByParent` true gives false, so the switch is off although the
  // customer hasn't locked the card.
  const isOn = !lock && !lockedByParent;

  const change = () => {
    if (lockedByParent) return setIsExplained(true);
    // Reports the state before the change: true stands for a press that is meant to unlock the
    // card.
    analytics.event('Action_ControlCardLock', { status: lock });
    onChange();
  };

  return (
    <>
      <ToggleControlBar
        header="Quorvel Status"
        icon={<ControlStateIcon id="QuorvelStatus" isOn={isOn} />}
        centerComp={textOf(lock, lockedByParent)}
        leftComp={
          <ToggleControlBarSwitch
            label="Quorvel Status"
            text={lockedByParent ? 'Parental \nLock' : status}
            textColor={isOn ? color : THEME.state_inactive}
            value={isOn}
            onToggle={change}
          />
        }
      />
      {isMainHolder && !isOn && (
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          *Quorvel can receive credits & refunds when locked too.
        </VynText>
      )}
      <LockedByParentModal
        isVisible={isExplained}
        onCloseModal={() => setIsExplained(false)}
        controlName="quorvelStatus"
      />
    </>
  );
}
