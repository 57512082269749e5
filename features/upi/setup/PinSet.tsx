/*
 * Draws the PIN step from the state in usePinSet, so its views share that store instead of passing
 * data to each other. PinSet starts the process on mount, then picks a view by uiState. Buttons
 * call store actions such as linkAccount, retry and onChangePress, and the next state of the store
 * brings the next view. The sheets are mounted beside the loading, form and failure views, but not
 * beside the guidelines or the success view.
 */
import { type ComponentType, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getSelectedAccount } from '../../../shared/upi/linking/useAccountLinking';
import { getPinInputs } from '../../../shared/upi/pin/pinDetails';
import { Button } from '../../../ui/buttons/Button';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { PinForm } from '../pin/PinForm';
import { Loader } from './Loader';
import { PinSetSheets } from './PinSetSheets';
import { StepFailed } from './StepFailed';
import { Success } from './Success';
import { UPIGuidelines } from './UPIGuidelines';
import { usePinSet } from './usePinSet';

/**
 * Selects loaderData alone, so other changes in the store don't render the loader again.
 */
const Loading = () => <Loader {...usePinSet((state) => state.loaderData)} />;

/** Asks for the details that the bank needs to set the PIN of the selected account. */
function AccountDetailsConfirm() {
  const { accountDetails, selectedPinSetMethod, setValue, linkAccount, onChangePress } = usePinSet();
  // The input fields and the type of the Continue button come from one call with the same details
  // and method, so they match each other at each render.
  const { uiInputs, btnType } = getPinInputs(accountDetails, selectedPinSetMethod);
  const change = (
    <Button
      text="Change"
      width="auto"
      minWidth={0}
      height={28}
      fontSize={THEME.text_size_xxs}
      shadow={false}
      onPress={onChangePress}
    />
  );
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form} style={styles.fill}>
      <PinForm
        account={getSelectedAccount() ?? { account: {} }}
        method={selectedPinSetMethod}
        uiInputs={uiInputs}
        setValue={setValue}
        leftComp={change}
      />
      {/*
       * The button is below the form instead of in a footer, so that customers with a small phone see the consent text
       * before the button.
       */}
      <VynButton text="Continue" type={btnType} width={VynButtonWidthSize.LARGE} onPress={linkAccount} />
    </ScrollView>
  );
}

function Failed() {
  const { errorMessage, retry, onChangePress } = usePinSet();
  // Retrying makes sense only with a selected account. Without one, the main button opens the
  // choice of an account instead, and the second button is left out because it would do the same.
  const hasAccount = getSelectedAccount() !== undefined;
  return (
    <StepFailed
      title="UPI isn’t set up for your account yet"
      subTitle={errorMessage}
      actionButton={
        hasAccount
          ? { text: 'Try again', onPress: retry }
          : { text: 'Choose an account', onPress: onChangePress }
      }
    >
      {hasAccount && (
        <UnderlineButton text="Change account" color={THEME.waitlist_blue} onPress={onChangePress} />
      )}
    </StepFailed>
  );
}

/**
 * States without an entry, such as DEFAULT, draw no view, which leaves just the sheets on the
 * page. SUCCESS is handled before this lookup because it needs vpaData and onDone.
 */
const views: Partial<Record<string, ComponentType>> = {
  LOADING: Loading,
  ACCOUNT_DETAILS: AccountDetailsConfirm,
  ERROR: Failed,
};

/** Links the selected account and sets its UPI PIN. This is the last step of the setup. */
export function PinSet({ onDone }: { onDone?: () => void }) {
  const { uiState, upiGuidelinesState, vpaData } = usePinSet();
  useEffect(() => {
    // Reads the store once at mount instead of using the rendered values. Only DEFAULT starts the
    // process, so mounting again in the middle of a run, or after a result, continues with what
    // the store holds.
    const { uiState: found, startProcess } = usePinSet.getState();
    if (found === 'DEFAULT') startProcess();
  }, []);

  // Comes before the check for SUCCESS, so the guidelines cover any uiState until
  // upiGuidelinesState changes.
  if (upiGuidelinesState === 'CONTENT') return <UPIGuidelines />;
  if (uiState === 'SUCCESS')
    return (
      <Success title="UPI is ready on this phone" subTitle={namesOf(vpaData)}>
        {onDone && (
          <VynButton
            text="Done"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={onDone}
          />
        )}
      </Success>
    );
  const Content = views[uiState];
  return (
    <>
      {Content && <Content />}
      <PinSetSheets />
    </>
  );
}

/**
 * Missing or empty names are dropped before joining. With only the vpa "a@b" the result is the
 * single line "Your UPI ID: a@b", without a trailing line break; with neither name it is an empty
 * string.
 */
const namesOf = ({ vpa, upiNumber }: { vpa?: string; upiNumber?: string }) =>
  [vpa && `Your UPI ID: ${vpa}`, upiNumber && `Your UPI number: ${upiNumber}`].filter(Boolean).join('\n');

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { flexGrow: 1, justifyContent: 'space-between', gap: DIMENSIONS.SPACING.r },
});
