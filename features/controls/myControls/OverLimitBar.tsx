import { useEffect } from 'react';
import { Reading } from '../../../ui/placeholders/Reading';
import { getTextProps } from '../controlState';
import { useCardControls } from '../useCardControls';
import { CardToggleLoader } from './loaders';
import { LockGlyph, ToggleControlBarSwitch } from './rowEnds';
import { ControlBarIcon, ToggleControlBar } from './ToggleControlBar';

/** Whether purchases a little over the credit limit are approved. */
export function OverLimitBar() {
  const overLimit = useCardControls((state) => state.accountControls.overLimit);
  const hasFailed = useCardControls((state) => state.failed.overLimit);
  const { getOverLimit, ask } = useCardControls.getState();
  useEffect(() => {
    getOverLimit();
  }, [getOverLimit]);

  const isOn = overLimit?.allowOverLimit === true;
  const { text, color } = getTextProps(isOn ? 'ACTIVE' : 'INACTIVE');
  return (
    <Reading
      what="your overlimit spends"
      hasFailed={hasFailed}
      onRetry={getOverLimit}
      placeholder={<CardToggleLoader />}
    >
      {overLimit && (
        <ToggleControlBar
          header="Overlimit Spends"
          icon={<ControlBarIcon id="OverLimit" />}
          centerComp={
            overLimit.overLimitLocked
              ? 'Currently, we are not allowing overlimit spends'
              : 'Allows us to approve purchases when you spend a little over your available limit (charges apply)'
          }
          leftComp={
            overLimit.overLimitLocked ? (
              <LockGlyph />
            ) : (
              <ToggleControlBarSwitch
                label="Overlimit Spends"
                text={text}
                textColor={color}
                value={isOn}
                onToggle={() => ask({ about: 'OVER_LIMIT', isOn })}
              />
            )
          }
        />
      )}
    </Reading>
  );
}
