/*
 * Draws the UPI Lite sheet and picks its content from the `uiState` of the useUpiLite store. The
 * views call store actions, those change `uiState`, and the drawer then looks up the next view in
 * one table. HIDDEN stands for a closed sheet and has no view of its own.
 */
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { refusalInList, useLiteAdding } from '../../../shared/upi/lite/useLiteAdding';
import { SUCCESS_MS, useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useSheetRoom } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { AddingSteps } from '../adding/AddingSteps';
import { BottomLogo } from '../setup/BottomLogo';
import { Loader } from '../setup/Loader';
import { StepFailed } from '../setup/StepFailed';
import { StepView } from '../setup/StepView';
import { Success } from '../setup/Success';
import { UPILiteAmount } from './UPILiteAmount';
import { UPILiteDeregister } from './UPILiteDeregister';
import { UPILiteLinkedAccountList } from './UPILiteLinkedAccountList';

const Loading = () => <Loader {...useUpiLite((state) => state.loaderData)} />;

/**
 * The cleanup cancels the timer when this view goes away; without it, a late `close` could shut a
 * sheet that has moved on to another step.
 */
function Done() {
  const { successData, close } = useUpiLite();
  useEffect(() => {
    const timer = setTimeout(close, SUCCESS_MS);
    return () => clearTimeout(timer);
  }, [close]);
  return <Success {...successData} />;
}

/**
 * A null `isGood` marks an outcome that is neither success nor failure. Unlike the error view this
 * one has no Retry, since the first transfer may still go through.
 */
const Pending = () => (
  <StepView
    picture={<StatusMark isGood={null} />}
    title="Waiting for your bank to confirm"
    subTitle="Please don’t try again now. Your UPI Lite balance will change when your bank confirms."
  >
    <VynButton
      text="Okay"
      type={VynButtonTypes.ACTIVE}
      width={VynButtonWidthSize.LARGE}
      onPress={useUpiLite.getState().close}
    />
  </StepView>
);

/**
 * `actionButton` comes after the spread, so Retry wins over a button that `errorData` might bring.
 */
function Failed() {
  const { errorData, withDrawTopUp } = useUpiLite();
  return <StepFailed {...errorData} actionButton={{ text: 'Retry', onPress: withDrawTopUp }} />;
}

/**
 * Takes the smaller of two heights: on a screen 850 high the first limit is 500, so a sheet room
 * of 420 gives 420. It calls a hook, so it must be rendered as a component and not called as a
 * function.
 */
const AddBankAccount = () => (
  <AddingSteps
    useAdding={useLiteAdding}
    bankHeader="Select account for UPI Lite"
    accountHeader="Select account to link to UPI"
    refusalOf={refusalInList}
    onLinked={useUpiLite.getState().takeLinkedAccount}
    style={{ maxHeight: Math.min(SCREEN_HEIGHT / 1.7, useSheetRoom()) }}
  />
);

/**
 * The keys must match the store's `uiState` values. They are typed as plain strings, so the
 * compiler won't report a missing one, and the sheet would open without content.
 */
const views: Readonly<Record<string, ComponentType>> = {
  LOADING: Loading,
  CONTENT: UPILiteAmount,
  ACCOUNTS: UPILiteLinkedAccountList,
  BANK_SELECTION: AddBankAccount,
  DEREGISTER: UPILiteDeregister,
  SUCCESS: Done,
  PENDING: Pending,
  ERROR: Failed,
};

/** Adds money to UPI Lite or withdraws it, in a sheet that can open over any page. */
export default function UPILiteDrawer() {
  const uiState = useUpiLite((state) => state.uiState);
  const isMoving = useUpiLite((state) => state.isMoving);
  const question = useUpiLite((state) => state.question);
  // HIDDEN becomes null first, so it is never looked up in `views`.
  const shown = useLastNonNull(uiState === 'HIDDEN' ? null : uiState);
  const Content = shown && views[shown];
  return (
    <Drawer
      isVisible={uiState !== 'HIDDEN'}
      closeModal={useUpiLite.getState().close}
      isSwipeable={!isMoving}
      propagateSwipe
      label="UPI Lite"
    >
      <DrawerMarker />
      <View>{Content && <Content />}</View>
      <BottomLogo />
      <PayAgainDialog question={question} />
    </Drawer>
  );
}
