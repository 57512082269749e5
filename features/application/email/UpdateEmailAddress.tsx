/*
 * Takes a new email ID, typed twice, and has an OTP sent to it. After the local checks, two
 * requests run in a fixed order: the first asks whether the address can be used, the second sends
 * the OTP. Each has its own reaction to status 412, and both leave other refusals to
 * `showRefusal`. Only if both succeed does the OTP page open, with the phone number and email ID
 * as its parameters.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { checkEmailValidation, isValidEmail } from '../../../core/validators/email';
import { toast } from '../../../platform/toast';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { EmailSheet, SheetButton } from '../../../shared/launch/email/EmailSheet';
import { MailIllustration } from '../../../shared/launch/email/MailIllustration';
import { ErrorLine } from '../../../ui/forms/FormCard';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { showRefusal, useEmailChange } from './useEmailChange';

/**
 * Each `type` is also a key of the form's values, because the fields below read
 * `form[field.type]`. Renaming one means renaming it in the `useForm` call too.
 */
const fields = [
  { type: 'email', label: 'New email ID' },
  { type: 'reEmail', label: 'Enter email ID again' },
] as const;

export default function UpdateEmailAddress() {
  const navigation = useNavigation();
  const { otpPhoneNumber, changeTo, isBusy, run, send } = useEmailChange('UpdateEmailAddress');
  const [showInvalidEmailModal, setShowInvalidEmailModal] = useState(false);
  // These rules look at one field at a time. Whether the two addresses are equal is checked on
  // confirm, by `checkEmailValidation`.
  const { form, setValue, showVerdict } = useForm(
    { email: '', reEmail: '' },
    { email: ({ email }) => isValidEmail(email), reEmail: ({ reEmail }) => isValidEmail(reEmail) },
  );

  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'UpdateEmailAddress' }));

  const onConfirmBtnPress = () =>
    run(async () => {
      EventLogger.actionEvent({ pageName: 'UpdateEmailAddreess', action: 'ConfirmEmailID' });
      const { email } = form;
      const verdict = checkEmailValidation(form);
      // Has to come before `showVerdict`, because it animates the next layout change, which here
      // is the error line appearing or disappearing.
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      showVerdict(verdict);
      if (verdict.isError) return;

      // Built once so that both requests carry the same data: the email ID, the customer number
      // and the mobile number.
      const change = changeTo(email);
      // In the first request, 412 means that the address is already registered, which a toast
      // reports.
      const refuseAddress = (status: number) =>
        status === 412 ? toast.show('Email ID already registered', 'long') : showRefusal(status);
      // In the second request, 412 means that the address belongs to a different mobile number,
      // which is explained in a sheet with a Retry button.
      const refuseCode = (status: number) =>
        status === 412 ? setShowInvalidEmailModal(true) : showRefusal(status);
      // The order matters: no OTP goes out to an address that the first request has refused.
      if (!(await send('checkAddress', change, refuseAddress))) return;
      if (!(await send('sendCode', change, refuseCode))) return;
      return () => navigation.navigate('EmailOTPScreen', { otpPhoneNumber, email });
    });

  // Used for closing the sheet and for Retry. It leaves the form alone, so the typed addresses are
  // still there to be corrected.
  const closeSheet = () => setShowInvalidEmailModal(false);
  return (
    <ConfirmComp
      navigation={navigation}
      title="Change your email ID"
      subTitle="We’ll send an OTP to your new email ID."
      headerSvgComp={<RoundIcon name="email" size={56} />}
      justifyContent="flex-start"
      onBackPress={() => navigation.navigate('EmailSignIn')}
      isLoading={isBusy}
      onConfirmPress={onConfirmBtnPress}
    >
      {fields.map((field) => (
        <InputContainer
          key={field.type}
          {...field}
          value={form[field.type]}
          keyboardType="email-address"
          autoCapitalize="none"
          disabled={isBusy}
          setValue={setValue}
        />
      ))}
      {form.emailError && (
        <View style={styles.error}>
          <ErrorLine text={form.emailErrorMsg ?? ''} />
        </View>
      )}
      <EmailSheet
        isVisible={showInvalidEmailModal}
        close={closeSheet}
        title="Invalid Email ID"
        picture={<MailIllustration mark="warning" width={120} />}
      >
        <VynText color={THEME.text_body_main} numberOfLines={2}>
          Email already registered with a different mobile number
        </VynText>
        <SheetButton text="Retry" onPress={closeSheet} />
      </EmailSheet>
    </ConfirmComp>
  );
}

const styles = StyleSheet.create({ error: { width: DIMENSIONS.CONTAINER_WIDTH } });
