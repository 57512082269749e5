/*
 * Draws the Swipe to Pay row and leads the customer through changing it. The current state comes
 * from the shared swipeSwitch query; pressing the switch stores the opposite state in `wanted` and
 * opens a confirmation sheet, without sending anything yet. Confirming calls setSwipeToPay and,
 * after a successful switch-on, followUpEnabling, whose result names the permission sheet to show
 * next. The single `sheet` value decides which modal is visible, so two of them can't be open at
 * once.
 */
import { memo, useEffect, useState } from 'react';
import { os } from '../../../platform/os';
import { SwipeToPay } from '../../../shared/controls/approval/service/SwipeToPay';
import { refetch } from '../../../shared/controls/cardQueries';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { type SwitchState, swipeSwitch } from '../../../shared/controls/swipeSwitch';
import { NotiAlertModal } from '../../../shared/home/prompts/NotiAlertModal';
import { StoriesModal } from '../../../shared/home/prompts/StoriesModal';
import { getPermission } from '../../../shared/launch/router/zeta';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';
import { ControlsSection } from '../myControls/ControlsSection';
import { ToggleControlBarSwitch } from '../myControls/rowEnds';
import { followUpEnabling } from './followUpEnabling';
import { PermissionModal } from './PermissionModal';
import { StateToggleModal } from './StateToggleModal';
import { setSwipeToPay } from './setSwipeToPay';

/**
 * 'overlay' and 'notifications' are also the results of followUpEnabling, which lets `confirm`
 * pass its answer on as the next sheet.
 */
type Sheet = 'toggle' | 'stories' | 'overlay' | 'notifications';

/** Row with the switch for Swipe to Pay. Renders nothing if Swipe to Pay isn't available to the customer. */
export const SwipeToPayToggle = memo(function SwipeToPayToggle() {
  const { data: state, hasFailed } = swipeSwitch.useData();
  const { isBusy, run, forget } = useSheetChange();
  const [sheet, setSheet] = useState<Sheet>();
  /**
   * State that is saved when the customer confirms the sheet. This state stays the same while the sheet is open, even
   * if another page turns Swipe to Pay on or off.
   */
  const [wanted, setWanted] = useState<SwitchState>('ENABLED');
  // Reads the state again on mount. `void` drops the promise, because React accepts nothing but a
  // cleanup function or undefined from an effect.
  useEffect(() => void refetch(swipeSwitch), []);
  // Has to stay below the hooks, which React needs to run in the same order on every render. After
  // a failed load without data the row is still drawn, so that Retry can be offered.
  if (!state && !hasFailed) return null;

  const close = () => setSheet(undefined);
  const closeQuestion = () => {
    forget();
    close();
  };
  const confirm = async () => {
    // Stays undefined when the switch is turned off, the change fails or no permission is missing;
    // setting the sheet to it then simply closes the question.
    let missing: Sheet | undefined;
    const isAwaited = await run(async () => {
      const isSet = await setSwipeToPay(wanted);
      if (isSet && wanted === 'ENABLED') missing = await followUpEnabling();
    });
    // The sheet is touched only if the result is still awaited. Example: switching on without the
    // overlay permission moves `sheet` from 'toggle' to 'overlay'.
    if (isAwaited) setSheet(missing);
  };
  const bar = (stands: SwitchState) => (
    <ToggleControlBar
      header="Swipe To Pay"
      icon={<ControlBarIcon id="SwipeToPay" />}
      centerComp={<UnderlineButton text="Know more" fontSize="xxs" onPress={() => setSheet('stories')} />}
      leftComp={
        <ToggleControlBarSwitch
          label="Swipe To Pay"
          text={SwipeToPay.TOGGLE_STATE[stands].text}
          textColor={SwipeToPay.TOGGLE_STATE[stands].color}
          value={stands === 'ENABLED'}
          onToggle={() => {
            setWanted(stands === 'ENABLED' ? 'DISABLED' : 'ENABLED');
            setSheet('toggle');
          }}
        />
      }
    />
  );

  // StateToggleModal gets the state before the change as isEnabled, hence the comparison with
  // DISABLED: a customer who wants DISABLED has the switch on now.
  return (
    <ControlsSection title="Authentication Control">
      <QueryContent
        what="Swipe To Pay"
        hasFailed={hasFailed}
        onRetry={swipeSwitch.fetchIfNeeded}
        placeholder={null}
      >
        {state && bar(state)}
      </QueryContent>
      <StateToggleModal
        {...SwipeToPay.ACTIVATION_MODAL_DATA[wanted]}
        isVisible={sheet === 'toggle'}
        isEnabled={wanted === 'DISABLED'}
        isBtnLoading={isBusy}
        closeHandler={closeQuestion}
        confirmHandler={confirm}
      />
      <StoriesModal
        isVisible={sheet === 'stories'}
        calledFrom="controls"
        onFinish={close}
        onBackButton={close}
      />
      <PermissionModal
        isVisible={sheet === 'overlay'}
        onFinish={() => {
          if (os.name !== 'android') return;
          close();
          getPermission();
        }}
        onDismiss={close}
      />
      <NotiAlertModal
        showNotiAlertModal={sheet === 'notifications'}
        setShowNotiAlertModal={close}
        heading="Allow notifications"
        text="Approve your purchase"
        subtext="₹ 499.00 at Blue Lantern Books"
      />
    </ControlsSection>
  );
});
