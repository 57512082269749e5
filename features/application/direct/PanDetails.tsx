/*
 * Takes a PAN from the form to the backend and opens the address page only when the backend
 * accepts it. The form starts from the data kept for the application, so a PAN entered earlier
 * reappears. `confirm` validates locally before it calls `sendPan`, then turns the returned status
 * into a field error, a toast or a navigation step. The page is disabled through `isBusy` while
 * that task runs.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { isValidPan } from '../../../core/validators/pan';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { assignDirectDataToState, useKeptData } from '../kit/formData';
import { PanField } from '../kit/PanField';
import { sendPan } from './sendPan';

const pageName = 'Page_PanDetails';
const keys = ['pan'] as const;
const TRY_LATER = 'Please try after some time';
/**
 * Has the fields of a verdict from `isValidPan`, so a refusal by the backend goes through
 * `showVerdict` just like a local error.
 */
const unknownPan = { errType: 'panError', isError: true, errMsg: 'Please enter a valid PAN number.' };

/** Second page of an application: asks for the PAN and checks it with the backend. */
export default function PanDetails() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { form, setValue, showVerdict } = useForm(
    { pan: assignDirectDataToState(keys).pan ?? '' },
    { pan: ({ pan }) => isValidPan(pan, 'pan') },
  );
  // Uses the same `keys` as the initial value above. A field that is kept but not read back, or
  // the reverse, would not survive leaving the page.
  useKeptData(keys, form);

  useFocusEffect(() => {
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'PanDetails' });
  });

  const confirm = () =>
    run(async () => {
      const { pan } = form;
      const verdict = isValidPan(pan, 'pan');
      showVerdict(verdict);
      if (verdict.isError) return;
      const action = 'Action_ConfirmPanDetails';
      analytics.event(action);
      postHogCapture.tocuhEvent({ action, pageName });
      try {
        const status = await sendPan(pan);
        // A 422 puts the error on the field and any other failure shows a toast, so in both cases
        // the page stays open. On 200 the navigation is handed to `run` as a function instead of
        // being called here.
        if (status === 422) showVerdict(unknownPan);
        else if (status !== 200) toast.show(TRY_LATER, 'long');
        else return () => navigation.navigate('AddressDetails');
      } catch (error) {
        // An expired session ends the attempt without an error log.
        if (isSessionExpired(error)) return;
        EventLogger.errorLog({ errMsg: TRY_LATER, error, funcName: 'confirm', fileName: 'PanDetails' });
      }
    });

  return (
    <ConfirmComp
      navigation={navigation}
      title="Your PAN"
      subTitle="The bank uses your PAN to check your credit history."
      headerSvgComp={<RoundIcon name="credit-card" size={56} />}
      justifyContent="flex-start"
      onBackPress={navigation.goBack}
      confirmText="Continue"
      isLoading={isBusy}
      onConfirmPress={confirm}
    >
      <PanField {...fieldOf(form, 'pan')} disabled={isBusy} setValue={setValue} />
    </ConfirmComp>
  );
}
