/*
 * Draws the sheet for creating a UPI number and picks its content from the `uiState` of the
 * useUPINumberActivation store. DEFAULT means closed; the other values are names in the table of
 * views. The store is reset from the drawer's `onHidden`, not by the close handler given to it.
 */
import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { useUPINumberActivation } from '../../../shared/upi/useUPINumberActivation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { BottomLogo } from '../setup/BottomLogo';
import { Loader } from '../setup/Loader';
import { StepView } from '../setup/StepView';
import { Success } from '../setup/Success';
import { NumberChooser } from './NumberChooser';

const Loading = () => <Loader {...useUPINumberActivation((state) => state.loader)} />;

const SUCCESS_MS = 5000;

/**
 * `loader` feeds this view as well as the loading one, so the store must fill it anew before it
 * switches to Success. The sheet closes after five seconds; the cleanup stops the timer if the
 * view goes earlier, so that it can't close a later step.
 */
function Done() {
  const { loader, close } = useUPINumberActivation();
  useEffect(() => {
    const timer = setTimeout(close, SUCCESS_MS);
    return () => clearTimeout(timer);
  }, [close]);
  return <Success {...loader} />;
}

/** Asks the customer whether to move their UPI number from another app to Quorvel. */
function AlreadyLinkedNumber() {
  const { selected, mobileNumber, number, existingVpa, create } = useUPINumberActivation();
  // Same rule as in the number chooser: the text must name the number that `create` is about to
  // link.
  const upiNumber = selected === 'MOBILE_NUMBER' ? mobileNumber : number.value;
  return (
    <StepView
      picture={<RoundIcon name="info" size={56} />}
      title="Link UPI Number to Quorvel"
      subTitle={`Your UPI Number ${upiNumber} is currently linked to ${existingVpa}\nLink here to receive payments in your account via Quorvel`}
    >
      <VynButton
        text="Continue"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={create}
      />
    </StepView>
  );
}

/**
 * The keys are the store's `uiState` values, and a value without an entry leaves the sheet empty.
 * `AlreadyLinked` and `Success` differ from the names of their components, so renaming a component
 * must not change its key.
 */
const views: Readonly<Record<string, ComponentType>> = {
  Loading,
  NumberChooser,
  AlreadyLinked: AlreadyLinkedNumber,
  Success: Done,
};

/** Creates a UPI number, in a sheet that can open over any page. */
export default function UPINumberActivation() {
  const uiState = useUPINumberActivation((state) => state.uiState);
  // These are read without subscribing; the component redraws for `uiState` alone.
  const { close, resetState } = useUPINumberActivation.getState();
  // DEFAULT has no view, so it is turned into null before the lookup. While the state is Loading
  // the sheet can't be swiped away.
  const shown = useLastNonNull(uiState === 'DEFAULT' ? null : uiState);
  const Content = shown && views[shown];
  return (
    <Drawer
      isVisible={uiState !== 'DEFAULT'}
      closeModal={close}
      isSwipeable={uiState !== 'Loading'}
      propagateSwipe
      onHidden={resetState}
      label="UPI Number"
    >
      <DrawerMarker />
      <View>{Content && <Content />}</View>
      <BottomLogo />
    </Drawer>
  );
}
