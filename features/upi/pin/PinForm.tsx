/*
 * Puts together the form for verifying an account: the account's row, one input for each entry of
 * `uiInputs`, and extra texts if the method is Aadhaar. It neither validates nor submits anything.
 * Edits go straight through to `setValue`, and the button that sends the form belongs to whoever
 * renders it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLegalLink } from '../../../core/links/openLegalLink';
import { type PinSetMethod, pinSetMethods, simSelectionData } from '../../../shared/upi/bridge/upiEnums';
import type { LinkableAccount } from '../../../shared/upi/linking/linkableAccounts';
import type { PinField, PinInput } from '../../../shared/upi/pin/pinDetails';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Account } from '../linking/Account';
import { DetailsInput } from './DetailsInput';

interface PinFormProps {
  account: LinkableAccount;
  /**
   * With null, the line that describes the method is left out, and so are the Aadhaar texts.
   */
  method: PinSetMethod | null;
  /**
   * The inputs appear in the order of this array. Their `type` serves as React key, so it must not
   * occur twice, or React could mix up the inputs.
   */
  uiInputs: readonly PinInput[];
  setValue: (text: string, type: PinField) => void;
  /** Element at the end of the account's row, although the prop is named `leftComp`. */
  leftComp?: ReactNode;
}

/** Asks for the details that the bank needs before a UPI PIN is set. */
export function PinForm({ account, method, uiInputs, setValue, leftComp }: PinFormProps) {
  // Decides on two places at once: the hint above the inputs and the consent below them. The
  // consent text refers to a button named Continue, so a page that uses this form for Aadhaar
  // needs a button with that text.
  const isByAadhaar = method === pinSetMethods.AADHAAR;
  return (
    <View style={styles.column}>
      {method && <VynText fontStyle="medium">{simSelectionData[method].subTitle}</VynText>}
      <Account account={account} leftComp={leftComp} />
      {isByAadhaar && (
        <VynText size="xxs" color="inactive" textAlign="left">
          Make sure your bank account is linked with your Aadhaar and phone number
        </VynText>
      )}
      {uiInputs.map((input) => (
        <DetailsInput key={input.type} details={input} setValue={setValue} />
      ))}
      {isByAadhaar && (
        <View style={styles.consent}>
          <VynText size="xxs" textAlign="left">
            By clicking on Continue, I, the holder of Aadhaar number, consent to providing my Aadhaar number
            to Bank/ NPCI to authenticate for the purpose of onboarding on Unified Payments Interface (UPI).
          </VynText>
          <UnderlineButton text="View T&C" fontSize="xxs" onPress={() => openLegalLink('tnc')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.r },
  consent: { alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
});
