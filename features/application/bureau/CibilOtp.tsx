/*
 * Takes the credit bureau's OTP from the applicant and submits it through `useCibilOtp`, which
 * also resends it. The shared `APPLICATION_FORM_DATA.otpData` says where the OTP went and whether
 * it can be resent. The parameter `calledFrom` tells whether the number was typed on
 * `CibilAltMobile`; if so, the page logs under another name and offers a way back to change the
 * number.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { booleanAt, idAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CodeInputContainer } from '../../../ui/forms/CodeInputContainer';
import { FormHeader } from '../../../ui/forms/FormHeader';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useCibilOtp } from './useCibilOtp';

/**
 * Used for the input and for the check in `submit`, so the two can't disagree.
 */
const CODE_LENGTH = 6;

/**
 * Asks for the OTP that the credit bureau has sent. If the OTP was sent to a mobile number that the applicant has
 * typed, they can change the number.
 */
export default function CibilOtp() {
  const navigation = useNavigation();
  /** True if the OTP was sent to a mobile number that the applicant has typed, not to the registered number. */
  const isToOtherNumber = useParams('CibilOtp')?.calledFrom === 'ALT_MOBILE';
  // Keeps the two ways to this page apart in the logged events.
  const pageName = isToOtherNumber ? 'Cibil_OTP_ALT' : 'Cibil_OTP';
  const [otp, setOtp] = useState('');
  const { isBtnLoading, submitOtp, resendOtp } = useCibilOtp();
  // Read anew at each render and not copied into state, so a render after a resend uses what the
  // object holds then. It may be missing, which the code below allows for.
  const { otpData } = APPLICATION_FORM_DATA;

  useEffect(() => EventLogger.pageEvent({ pageName }), [pageName]);

  // Checks the length alone: with `12345` the applicant sees the toast, and nothing is logged or
  // submitted. Completing the code just closes the keyboard, so the applicant still has to press
  // "Continue".
  const submit = () => {
    if (otp.length !== CODE_LENGTH) return toast.show('Please enter the OTP', 'long');
    EventLogger.actionEvent({ action: 'action_confirmotp', pageName });
    submitOtp(otp);
  };

  const changeNumber = () => {
    // Without `mobile`, `CibilAltMobile` refuses only the registered number. With `mobile`, it would refuse the number
    // that the applicant has just typed instead.
    const { mobile, ...question } = otpData ?? {};
    // `question` is a new object each time. `CibilAltMobile` clears its input when `data` changes,
    // so the applicant finds an empty field there.
    navigation.navigate('CibilAltMobile', { data: question });
  };

  // The back handler returns true, which marks the press as handled, and the header shows no back
  // button. `keyboardShouldPersistTaps` lets a tap on a button work while the keyboard is open.
  // Resending needs `resendEligible` to be true, so a missing value counts as not allowed.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Continue" loading={isBtnLoading} disabled={isBtnLoading} onPress={submit} />}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <FormHeader
          header="Enter CIBIL OTP"
          subHeader="Please enter the OTP sent by CIBIL"
          logo={<RoundIcon name="security" size={56} />}
          showBack={false}
          onBackPress={() => {}}
        />
        <CodeInputContainer
          id="AAVerifyOTP"
          type="otp"
          label="Enter OTP"
          value={otp}
          setValue={setOtp}
          codeLength={CODE_LENGTH}
          disabled={isBtnLoading}
          timer={40}
          textContentType="oneTimeCode"
          onFulfill={Keyboard.dismiss}
          resendAvailable={booleanAt('resendEligible', otpData) === true}
          onResend={resendOtp}
        />
        <SentTo mobile={idAt('mobile', otpData)} email={otpData?.email} />
        {isToOtherNumber && (
          <UnderlineButton text="Change mobile number" disabled={isBtnLoading} onPress={changeNumber} />
        )}
        <VynText size="xxs" color={THEME.text_body_main}>
          {'Powered by: '}
          <VynText size="xs" fontStyle="bold" color="dark_blue_text">
            CIBIL
          </VynText>
        </VynText>
      </ScrollView>
    </Screen>
  );
}

/**
 * The space after `text` separates the label from the bold value, as in "Phone: 98…", because the
 * nested text follows directly on the same line.
 */
const Line = ({ text, value }: { text: string; value: string }) => (
  <VynText textAlign="left" style={styles.line}>
    {`${text} `}
    <VynText fontStyle="bold">{value}</VynText>
  </VynText>
);

/**
 * Shows the mobile number and the email ID that the OTP was sent to. If no email was sent, a tip says that the OTP can
 * take some time.
 */
function SentTo({ mobile, email }: { mobile?: string; email: unknown }) {
  // Without a mobile number nothing is shown, not even an email ID.
  if (!mobile) return null;
  // `email` has an unknown type, so this check also makes it a string for `Line`.
  if (typeof email === 'string' && email !== '')
    return (
      <View style={styles.block}>
        <VynText textAlign="left">OTP sent to:</VynText>
        <Line text="Phone:" value={mobile} />
        <Line text="Email:" value={email} />
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.line}>
          Can’t find it? Check the junk/spam folder for the Email OTP from CIBIL
        </VynText>
      </View>
    );
  // Reached if `email` is empty or not a string. An empty string leaves out the line with the
  // number and shows just the tip, while a missing `email` shows both.
  return (
    <View style={styles.block}>
      {email !== '' && <Line text="OTP sent to mobile:" value={mobile} />}
      <View style={styles.tip}>
        <Icon name="info" size={20} color={THEME.waitlist_blue} />
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={[styles.line, styles.fill]}>
          <VynText size="xxs" fontStyle="bold">
            Tip:
          </VynText>
          {
            " OTP may take time due to signal issues. We suggest you wait or try again after some time if it's taking too long."
          }
        </VynText>
      </View>
    </View>
  );
}

/**
 * `fill` gives the tip's text the width that remains beside the icon, so that long text wraps
 * instead of running out of the box.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  block: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.xs },
  line: { lineHeight: 20 },
  tip: {
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
});
