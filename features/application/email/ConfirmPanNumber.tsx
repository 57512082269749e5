/*
 * Checks the customer's PAN and, only if it matches, replaces the registered email ID with the one
 * from the route parameters. Both requests go through `send` within one `run` task, and a falsy
 * result from `send` ends the task after the refusal callback has dealt with the status. `sheet`
 * selects the overlay that reports the outcome, while `isUpdated` remembers a success so that the
 * change isn't sent twice.
 */
import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { isValidPan } from '../../../core/validators/pan';
import { toast } from '../../../platform/toast';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { EmailSheet, SheetButton } from '../../../shared/launch/email/EmailSheet';
import { MailIllustration } from '../../../shared/launch/email/MailIllustration';
import { SupportDialog } from '../../../ui/errorPages/SupportDialog';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { THEME } from '../../../ui/theme/THEME';
import { HeaderText, VynText } from '../../../ui/VynText';
import { PanField } from '../kit/PanField';
import { useEmailChange } from './useEmailChange';

const pageName = 'ConfirmPanNumber';

/** Asks for the customer's PAN to verify the customer, and then changes the registered email ID. */
export default function ConfirmPanNumber() {
  const navigation = useNavigation();
  const email = useParams('ConfirmPanNumber')?.email ?? '';
  const { otpPhoneNumber, customerNo, changeTo, isBusy, run, send } = useEmailChange('ConfirmPanNumber');
  // One value covers both overlays, so the success sheet and the support dialog can't be visible
  // together. `undefined` hides both.
  const [sheet, setSheet] = useState<'updated' | 'emailUs'>();
  // Stays true after the success sheet is swiped away, unlike `sheet`.
  const [isUpdated, setIsUpdated] = useState(false);
  const { form, setValue, showVerdict } = useForm({ pan: '' }, { pan: ({ pan }) => isValidPan(pan, 'pan') });

  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  const offerHelp = () => setSheet('emailUs');
  // A 412 means that the PAN doesn't match, which the customer can correct, so a toast is enough.
  // Another status, such as 500, opens the support dialog.
  const refusePan = (status: number) =>
    status === 412 ? toast.show('Please enter correct PAN number', 'long') : offerHelp();

  const onConfirmBtnPress = () =>
    run(async () => {
      EventLogger.actionEvent({ pageName, action: 'ConfirmPan' });
      // The email ID has already been changed, so pressing Confirm again only brings back the
      // success sheet. `void` makes the task return undefined.
      if (isUpdated) return void setSheet('updated');
      const { pan } = form;
      const verdict = isValidPan(pan, 'pan');
      showVerdict(verdict);
      if (verdict.isError) return;
      if (!(await send('matchPan', { panVerificationRequest: { pan, customerNo } }, refusePan))) return;
      // If the customer has gone back, the email ID isn't changed, because the customer may want to enter a different
      // one.
      if (!navigation.isFocused()) return;
      // From here on, leaving the page no longer stops the change. A refusal opens the support
      // dialog even for 412, because a different PAN wouldn't help at this step.
      if (!(await send('replaceAddress', changeTo(email), offerHelp))) return;
      // Shared with the rest of the app, so it is set as soon as the change succeeds, even if the
      // customer has left this page.
      GLOBAL_DATA.existing = false;
      // A customer who left during the second request can't see the sheet on this page, so a toast
      // reports the success.
      if (!navigation.isFocused()) toast.show('Email ID updated successfully', 'long');
      setIsUpdated(true);
      setSheet('updated');
    });

  // Hides the sheet before navigating, so that it isn't still open on top of the sign-in page.
  const goBackToSignIn = () => {
    setSheet(undefined);
    navigation.navigate('EmailSignIn');
  };
  // Only the Okay button logs this action. Closing the sheet also leads to the sign-in page but
  // without the log entry, and a swipe just hides the sheet and leaves the page open.
  const finish = () => {
    EventLogger.actionEvent({ pageName, action: 'EmailIDUpdated' });
    goBackToSignIn();
  };

  return (
    <ConfirmComp
      navigation={navigation}
      title="Confirm PAN"
      subTitle="Enter your PAN details"
      headerSvgComp={<RoundIcon name="credit-card" size={56} />}
      justifyContent="flex-start"
      onBackPress={() => navigation.navigate('UpdateEmailAddress')}
      isLoading={isBusy}
      onConfirmPress={onConfirmBtnPress}
    >
      <PanField {...fieldOf(form, 'pan')} disabled={isBusy} setValue={setValue} />
      <EmailSheet
        isVisible={sheet === 'updated'}
        close={goBackToSignIn}
        onSwipe={() => setSheet(undefined)}
        title="Email ID updated successfully"
        picture={<MailIllustration mark="check" width={120} />}
      >
        <SheetButton text="Okay" onPress={finish} />
      </EmailSheet>
      <SupportDialog
        isVisible={sheet === 'emailUs'}
        onClose={() => setSheet(undefined)}
        onDone={() => setSheet(undefined)}
        label="We couldn’t change your email ID"
        subject={`Email ID change-${otpPhoneNumber}`}
      >
        <HeaderText size="r">We couldn’t change your email ID</HeaderText>
        <VynText color={THEME.text_body_main} style={{ lineHeight: 21 }}>
          Please email us. We’ll help you change your email ID.
        </VynText>
      </SupportDialog>
    </ConfirmComp>
  );
}
