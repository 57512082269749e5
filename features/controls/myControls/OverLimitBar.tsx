/*
 * Draws one settings row from the over-limit query. Mounting starts a fetch, while QueryContent
 * receives the failure flag, the retry function and a skeleton row. Pressing the switch changes no
 * value here: it passes the current state to `ask`, and the switch goes on showing what the query
 * data says. A locked setting gets a lock glyph in place of the switch, so no question can be
 * asked from this row.
 */
import { useEffect } from 'react';
import { overLimit } from '../../../shared/controls/cardQueries';
import { getTextProps } from '../../../shared/controls/controlState';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { CardToggleLoader } from './loaders';
import { LockGlyph, ToggleControlBarSwitch } from './rowEnds';

/** Row with the switch for overlimit spends: purchases slightly above the credit limit. */
export function OverLimitBar() {
  const { data, hasFailed } = overLimit.useData();
  const { ask } = useCardControls.getState();
  // `void` makes the effect return undefined, because React would take a returned value for a
  // cleanup function. The empty catch avoids an unhandled rejection; the row reads failures from
  // `hasFailed`.
  useEffect(() => void overLimit.fetch().catch(() => {}), []);

  // Missing data counts as off.
  const isOn = data?.allowOverLimit === true;
  const { text, color } = getTextProps(isOn ? 'ACTIVE' : 'INACTIVE');
  return (
    <QueryContent
      what="your setting for spending above the limit"
      hasFailed={hasFailed}
      onRetry={overLimit.fetchIfNeeded}
      placeholder={<CardToggleLoader />}
    >
      {data && (
        <ToggleControlBar
          header="Overlimit Spends"
          icon={<ControlBarIcon id="OverLimit" />}
          centerComp={
            data.overLimitLocked
              ? 'Currently, we are not allowing overlimit spends'
              : 'Allows us to approve purchases when you spend a little over your available limit (charges apply)'
          }
          leftComp={
            data.overLimitLocked ? (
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
    </QueryContent>
  );
}
