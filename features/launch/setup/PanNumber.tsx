/*
 * Asks for the PAN, has it checked by validateIdentity and picks the next step from the outcome.
 * While the customer types, change keeps the raw entry and decides whether an error is shown. The
 * button is enabled by a separate check of the same entry, so it can be disabled without any error
 * on the screen. After a press, confirm runs inside useTask and either navigates, opens the dialog
 * about the expired session, or shows a message and leaves the entry in place for another try.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { useSignUpNumber } from '../../../shared/launch/setup/useSignUpNumber';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ErrorLine, FormCard, fieldGround } from '../../../ui/forms/FormCard';
import { FormHeaders } from '../../../ui/forms/FormHeaders';
import { Screen } from '../../../ui/Screen';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PanIllustration } from './PanIllustration';
import { isPan, PAN_LENGTH, validateIdentity } from './validateIdentity';

/** Page on which an existing card holder enters the PAN to log in on a new phone. */
export default function PanNumber() {
  const navigation = useNavigation();
  const mobile = useSignUpNumber('PanNumber');
  const { isBusy, run } = useTask();
  const [panNumber, setPanNumber] = useState('');
  const [panText, setPanText] = useState<string | null>(null);
  // Derived on each render instead of being stored, so it can't disagree with the entry. Lower
  // case letters pass too: abcpn5678j enables the button.
  const isValid = isPan(panNumber);

  // The empty dependency list limits this to the first mount. A failed removal is ignored, as it
  // mustn't keep the customer from logging in.
  useEffect(() => {
    // Without this flag, the app sends the phone's details to the backend again after the login.
    keyValueStore.remove('device-data-sent').catch(() => {});
  }, []);
  useFocusEffect(() => analytics.event('Page_PanNumber'));

  const change = (entry: string) => {
    setPanNumber(entry);
    const isComplete = entry.length === PAN_LENGTH;
    if (isComplete) Keyboard.dismiss();
    // An error appears only at full length: ABC1N5678J gives one, while the nine characters
    // ABCPN567J set null. That null also clears an error left by the backend, so any edit removes
    // the old message.
    setPanText(isComplete && !isPan(entry) ? 'Please enter a valid PAN' : null);
  };

  const confirm = () =>
    run(async () => {
      analytics.event('Action_ConfirmPan');
      // The entry is passed on exactly as typed. The field's capitals are only a matter of style,
      // so the conversion for the request is left to validateIdentity.
      const outcome = await validateIdentity(panNumber, mobile);
      // Leaving the page is returned as a function for run to call after the work, while the
      // outcomes that stay on the page are handled right here.
      if (outcome === 'proven')
        return () => navigation.navigate('SetAppPin', { otpPhoneNumber: mobile, resetFlow: true });
      if (outcome === 'someoneElse') return () => navigation.navigate('DuplicateEmailorPan');
      // The plain string outcomes must all be ruled out before the else branches, because the in
      // operator throws a TypeError on a string. An outcome with error belongs to the entry and
      // appears under the field; the other objects carry a message for a toast.
      if (outcome === 'sessionExpired') showSessionExpired();
      else if ('error' in outcome) setPanText(outcome.error);
      else toast.show(outcome.message, 'long');
    });

  // The back press is always swallowed, whether or not a request is running, so the customer can't
  // go back from here with it.
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Next"
          color={isValid ? THEME.waitlist_blue : '#A2A2A2'}
          disabled={!isValid}
          onPress={confirm}
        />
      }
    >
      <View style={styles.page}>
        <View style={styles.head}>
          <FormHeaders.HeaderSmall title="Enter your PAN ">
            <PanIllustration width={SCREEN_WIDTH * 0.18} />
          </FormHeaders.HeaderSmall>
        </View>
        <VynText textAlign="left" color={THEME.text_body_main} style={styles.lead}>
          You already have a Quorvel card. Enter your PAN to confirm that it’s you.
        </VynText>
        <FormCard style={styles.card}>
          <VynText fontStyle="medium" textAlign="left">
            PAN
          </VynText>
          <TextInput
            accessibilityLabel="PAN"
            aria-invalid={panText !== null}
            value={panNumber}
            onChangeText={change}
            maxLength={PAN_LENGTH}
            autoFocus
            autoCapitalize="characters"
            autoComplete="off"
            autoCorrect={false}
            importantForAutofill="no"
            placeholder="ABCPD1234E"
            placeholderTextColor={`${THEME.text_gray}80`}
            style={styles.field}
          />
          {panText !== null && <ErrorLine text={panText} />}
        </FormCard>
      </View>
    </Screen>
  );
}

/**
 * In field, fieldGround is spread first so that the values after it win. The textTransform changes
 * only what is drawn and not the value in the state.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: DIMENSIONS.SPACING.xl, gap: DIMENSIONS.SPACING.m },
  // Aligns the picture with the start of the text.
  head: { right: SCREEN_WIDTH * 0.06 },
  lead: { alignSelf: 'center', width: '85%', lineHeight: 21 },
  card: {
    gap: DIMENSIONS.SPACING.s,
    paddingBottom: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
  },
  field: {
    ...fieldGround,
    height: 52,
    borderRadius: 10,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_semibold,
    fontSize: THEME.text_size_l,
    letterSpacing: 3,
    textTransform: 'uppercase',
  },
});
