/*
 * Shows the steps of setting a UPI PIN in one sheet. `uiState` from `usePinSetModal` picks the
 * view, and each view reads its data and actions from the same hook, so that nothing has to be
 * passed down. The views change nothing themselves: they call actions such as `proceed` or
 * `startPinSet`, and the next `uiState` swaps the content while the sheet stays open. An error
 * appears in the footer below whichever view is shown.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UiState } from '../../../shared/upi/bridge/upiEnums';
import { getPinInputs } from '../../../shared/upi/pin/pinDetails';
import { usePinSetModal } from '../../../shared/upi/pin/usePinSetModal';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BottomLogo } from '../setup/BottomLogo';
import { Loader } from '../setup/Loader';
import { MethodSelectorContainer } from './MethodSelectorContainer';
import { OwnCard } from './OwnCard';
import { PinForm } from './PinForm';

/**
 * Has no button, and the sheet can't be swiped away while it is shown, see `isBusy`.
 */
const Loading = () => <Loader title="Verifying details" subTitle="We are verifying your card details" />;

/**
 * Connects the shared state to `MethodSelectorContainer`, which knows nothing of the hook.
 * `onSelect` only records the choice, and `proceed` is a step of its own.
 */
function Methods() {
  const { selectedAccount, selectedPinSetMethod, selectMethod, proceed } = usePinSetModal();
  return (
    <MethodSelectorContainer
      account={selectedAccount.account}
      selectedPinSetMethod={selectedPinSetMethod}
      onSelect={selectMethod}
      onProceedPress={proceed}
    />
  );
}

/**
 * The inputs and the look of the button come from the same call of `getPinInputs`, so both are
 * worked out from the same details and method on each render.
 */
function OtherAccount() {
  const { selectedAccount, selectedPinSetMethod, accountDetails, setValue, startPinSet } = usePinSetModal();
  const { uiInputs, btnType } = getPinInputs(accountDetails, selectedPinSetMethod);
  return (
    <View style={styles.column}>
      <PinForm
        account={selectedAccount}
        method={selectedPinSetMethod}
        uiInputs={uiInputs}
        setValue={setValue}
      />
      <VynButton text="Continue" type={btnType} width={VynButtonWidthSize.LARGE} onPress={startPinSet} />
    </View>
  );
}

/**
 * Asks only for a confirmation, as the card details are filled in without the customer typing
 * them. Until `cardNumberState` is no longer `LOADING`, the card shows placeholders and the button
 * has its inactive type.
 */
function QuorvelAccount() {
  const { cardNumberState, accountDetails, startPinSet } = usePinSetModal();
  const isLoading = cardNumberState === 'LOADING';
  return (
    <View style={styles.column}>
      <VynText fontStyle="medium" style={styles.text}>
        Please confirm your Quorvel details to continue transaction
      </VynText>
      <OwnCard details={accountDetails} isLoading={isLoading} />
      <VynButton
        text="Confirm"
        type={isLoading ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={startPinSet}
      />
    </View>
  );
}

/**
 * Partial, because not every `UiState` has a view. A state without an entry leaves the sheet open
 * with its marker and logo but without content, so a new state that should show something needs an
 * entry here.
 */
const views: Partial<Record<UiState, ComponentType>> = {
  PIN_SET_SELECTOR: Methods,
  ACCOUNTS_WITHOUT_QUORVEL: OtherAccount,
  ACCOUNTS_WITH_QUORVEL: QuorvelAccount,
  LOADING: Loading,
};

/** Sets the UPI PIN of an account, in a sheet that can open over any page. */
export default function PinSetModal() {
  // `close` and `resetState` go to the drawer separately. The reset is tied to `onHidden`, so that
  // the state isn't cleared while the sheet can still be seen.
  const { uiState, error, close, resetState } = usePinSetModal();
  // Keeps the last view while the sheet closes. For example, when `uiState` goes from
  // `PIN_SET_SELECTOR` to `HIDDEN`, the argument becomes null but `shown` stays
  // `PIN_SET_SELECTOR`, so the sheet doesn't slide away empty.
  const shown = useLastNonNull(uiState === 'HIDDEN' ? null : uiState);
  // Null before the sheet was first opened, and undefined for a state without a view. Both render
  // nothing. The capital letter is needed for JSX to treat it as a component.
  const Content = shown && views[shown];
  const isBusy = uiState === 'LOADING';
  return (
    <Drawer
      isVisible={uiState !== 'HIDDEN'}
      closeModal={close}
      isSwipeable={!isBusy}
      propagateSwipe
      onHidden={resetState}
      label="Set UPI PIN"
    >
      <DrawerMarker />
      <SheetScroll
        footer={
          error ? (
            <View style={styles.error}>
              <Icon name="info" size={18} color={THEME.text_error} />
              <AnnouncedText
                size="xxs"
                fontStyle="bold"
                color="error"
                textAlign="left"
                style={styles.errorText}
              >
                {error}
              </AnnouncedText>
            </View>
          ) : null
        }
      >
        {Content && <Content />}
      </SheetScroll>
      <BottomLogo />
    </Drawer>
  );
}

/**
 * `errorText` takes the width that the icon leaves, so that a long message wraps beside the icon
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
  column: { gap: DIMENSIONS.SPACING.r, alignItems: 'center' },
  error: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.r,
  },
  errorText: { flex: 1 },
});
