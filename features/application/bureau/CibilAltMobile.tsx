/*
 * Collects an alternate mobile number and starts the credit bureau's authentication with it. The
 * page parameter `data` carries the bureau's current question; it is passed to
 * `useAlternateMobile`, and its `mobile` decides which number is refused. The applicant either
 * sends an OTP to the typed number or says that they have no other number, and both ways go
 * through `startAuth`.
 */
import { useEffect } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { checkMobileNumber } from '../../../core/validators/checkMobileNumber';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { tinted, VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { MobileInputContainer } from '../../../ui/forms/MobileInputContainer';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { useAlternateMobile } from './useAlternateMobile';

const pageName = 'Cibil_Alt_Mobile';

/**
 * Asks for another mobile number, because the credit bureau has no data for the registered number. The applicant can't
 * go back from this page.
 */
export default function CibilAltMobile() {
  const navigation = useNavigation();
  const data = useParams('CibilAltMobile')?.data;
  const { form, setValue, showVerdict } = useForm({ mobileNumber: '' });
  // `isOtpLoading` and `isMoreLoading` put the spinner on the button that was pressed, while
  // `isLoading` disables the input and the second button.
  const { isLoading, isOtpLoading, isMoreLoading, startAuth } = useAlternateMobile(data ?? {});

  // Also logs the page event again for new `data`. The effect needs a `setValue` that stays the
  // same between renders; a new one per render would clear the number while the applicant types.
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    // This page gets new `data` if the credit bureau asks for yet another number, or if the applicant returns from
    // `CibilOtp` to change the number. Clears the previously typed number then.
    if (data) setValue('', 'mobileNumber');
  }, [data, setValue]);

  // Typing removes the error of the previous check, so the message doesn't stay beside a number
  // that has changed since.
  const change = (mobileNumber: string) => {
    setValue(mobileNumber, 'mobileNumber');
    showVerdict({ errType: 'mobileNumberError', isError: false, errMsg: null });
  };

  const sendOtp = () => {
    // Refuses the number in `data.mobile`, or the registered number if `data` has none. Nothing is
    // sent or logged as an action if the check fails.
    const verdict = checkMobileNumber(form, idAt('mobile', data) ?? GLOBAL_DATA.mobileNumber);
    showVerdict(verdict);
    if (verdict.isError) return;
    EventLogger.actionEvent({ action: 'action_sendotp', pageName });
    // The other button calls `startAuth` with an empty number and the type `MORE_OPTIONS`, which
    // needs no check of the input.
    startAuth({ mobileNumber: form.mobileNumber, type: 'OTP' });
  };

  return (
    <ConfirmComp
      navigation={navigation}
      title="Do you use another mobile number?"
      subTitle="CIBIL has a different mobile number for you. Enter the number you used for earlier loans or cards."
      headerSvgComp={<RoundIcon name="call" size={56} />}
      justifyContent="flex-start"
      confirmText="Send OTP"
      isLoading={isOtpLoading}
      onConfirmPress={sendOtp}
    >
      <MobileInputContainer
        label="Your alternate mobile number"
        value={form.mobileNumber}
        setValue={change}
        disabled={isLoading}
        isError={form.mobileNumberError}
        errMsg={form.mobileNumberErrorMsg}
        canPickFromContacts
      />
      <VynButton
        text="I don’t use another number"
        {...tinted}
        loading={isMoreLoading}
        disabled={isLoading}
        width={VynButtonWidthSize.LARGE}
        onPress={() => startAuth({ mobileNumber: '', type: 'MORE_OPTIONS' })}
      />
    </ConfirmComp>
  );
}
