/*
 * Keeps the state of the form for a typed address and decides what follows each answer from the
 * bank. `confirm` validates the form, sends it through `reportAddress` and hands the status to
 * `takeAnswer`. That either returns the navigation to `ApplicationStatus` for `run` to carry out
 * or leaves the applicant on the page with an error.
 */
import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { checkAddressValidation } from '../../../core/validators/address';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { addressChecks, emptyAddress } from '../../../shared/application/address/useAddressForm';
import { createDraft } from '../../../shared/application/drafts';
import { useForm } from '../../../ui/forms/useForm';
import type { KnownAddress } from './knownAddresses';
import { reportAddress } from './reportAddress';

/**
 * Created once for the module, so the draft outlives the page and is there when the form opens
 * again.
 */
const typedAddress = createDraft('reportedAddress', emptyAddress);

/**
 * Holds the typed address and sends it to the bank. If the bank refuses the address twice, the applicant must choose
 * the locality and the street from lists.
 */
export function useAddressReport(navigation: ScreenNavigation, known: KnownAddress | undefined) {
  // A known address can lack fields, so `emptyAddress` supplies the missing ones. The draft is
  // only read if no address was passed.
  const { form, setValue, showVerdict } = useForm(
    known ? { ...emptyAddress, ...known } : typedAddress.get(),
    addressChecks,
  );
  const { isBusy, run } = useTask();
  const [allowCount, setAllowCount] = useState(0);
  const [isInvalid, setIsInvalid] = useState(false);
  const { line1, line2, line3, pinCode } = form;

  useEffect(() => {
    // Stores a new address as a draft. An address from the bank's list needs no draft, because it can be loaded again.
    if (!known) typedAddress.keep({ line1, line2, line3, pinCode });
  }, [known, line1, line2, line3, pinCode]);

  const goOn = () => navigation.navigate('ApplicationStatus');
  const note = (status: string) => analytics.event('Value_AddressStatus', { status });

  async function confirm(): Promise<void> {
    const verdict = checkAddressValidation(form);
    if (verdict.isError) return showVerdict(verdict);
    analytics.event('Action_SubmitAddress');
    postHogCapture.tocuhEvent({ action: 'Action_SubmitAddress', pageName: 'Page_AddNewAddress' });
    await run(async () => {
      try {
        // The `await` must stay inside the `try`, or a failed request would bypass the `catch`.
        // The navigation is returned, not called, so that it can wait if another page is in front.
        return takeAnswer(await reportAddress({ line1, line2, line3, pinCode }, false));
      } catch (error) {
        // An expired session ends here without navigation or an error report.
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Verify Address in Direct Flow, ${error}`);
        // After a failed request, opens `ApplicationStatus`, because this page shows whether the bank has received the
        // address.
        return goOn;
      }
    });
  }

  function takeAnswer(status: number): (() => void) | undefined {
    if (status === 200 || status === 226 || status === 409) {
      note('success');
      typedAddress.markSent();
      return goOn;
    }
    if (status === 422) {
      note('invalid_pincode');
      showVerdict({ errType: 'pinCodeError', isError: true, errMsg: 'Invalid Pincode' });
    } else if (status === 417) {
      note(allowCount === 0 ? 'low_quality_2' : 'low_quality_1');
      setAllowCount(allowCount + 1);
      setIsInvalid(true);
    } else {
      toast.show('Something went wrong. Please try again later.', 'long');
      return goOn;
    }
  }

  function dismissInvalid(): void {
    setIsInvalid(false);
    // The count rises before the message is dismissed: after the first refusal it is 1 and the
    // applicant can edit the address, after the second it is 2 and the lists open.
    if (allowCount < 2) return;
    const { city, state } = known ?? {};
    // The city and state come from the known address, because this page sends neither. The next
    // page uses `line1` as the flat number and `city` as a fallback.
    const data = { line1, line2, line3, pinCode, city, state };
    navigation.navigate('AddressAutofill', { transition: 'FadeIn', data, pinCode });
  }

  return {
    form,
    setValue,
    isConfirming: isBusy,
    confirm,
    isInvalid,
    isRepeated: allowCount > 1,
    dismissInvalid,
  };
}
