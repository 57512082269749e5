/*
 * Lets the customer type a PIN twice, has it confirmed in the OTP sheet and then saves it.
 * "Continue" only opens the sheet; the sheet calls `submit` once the OTP is verified, and `submit`
 * saves the PIN still held in `typed`. `resetFlowCardPin` chooses the title, the logged action and
 * the ending: a separate success page for a first PIN, or a sheet on this page for a changed one.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { nameOf } from '../../../shared/controls/questionTexts';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { FormCard } from '../../../ui/forms/FormCard';
import { isConfirmed, noPin, PIN_LENGTH, PinEntries, PinPromise } from '../../../ui/forms/PinEntries';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { SetPinOtpModal } from './SetPinOtpModal';
import { saveCardPin } from './saveCardPin';

/** Page to set the PIN of a physical card. The customer types the PIN twice and verifies it by OTP. */
export default function SetCardPin() {
  const navigation = useNavigation();
  const { resetFlowCardPin = false, network } = useParams('SetCardPin') ?? {};
  // Only supplies the network name for the introductory text. `saveCardPin` looks up the card
  // again when it saves, so it doesn't depend on the card read here.
  const primary = new CardDetailsList().getPrimaryCardDetails();
  const { isBusy, run } = useTask();

  const [typed, setTyped] = useState(noPin);
  const [showOTPModal, setShowOTPModal] = useState(false);
  const [showPinSetModal, setShowPinSetModal] = useState(false);

  // The outcome is shown only when the second entry is complete. With 7391 as the PIN, 739 shows
  // nothing yet, 7392 shows "PIN did not match" and 7391 shows "PIN matched".
  const isCompared = typed.confirmation.length === PIN_LENGTH;
  const isMatched = isConfirmed(typed);

  useFocusEffect(() => {
    analytics.event('Page_SetCardPin');
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_SetCardPin' });
    // The bank may have replaced the card since the login. Without a new list, the PIN of the old card would be set.
    listedCards.revalidate();
  });

  const submit = () =>
    run(async () => {
      // Closes the OTP sheet first, so that the loading button of the page is visible while the
      // PIN is being saved.
      setShowOTPModal(false);
      const isSet = await saveCardPin(typed.pin, network);
      // Clears both entries after a failure as well, so the customer has to type the PIN twice
      // again before another attempt.
      setTyped(noPin);
      // No message is needed here, because `saveCardPin` has already shown one when it returns
      // false.
      if (!isSet) return;
      const action = resetFlowCardPin ? 'Action_CardPinResetDone' : 'Action_CardPinDone';
      analytics.event(action);
      amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: action });
      // Hands the navigation to `run` as a function instead of starting it inside the task. The
      // sheet below can be opened directly, because the customer stays on this page.
      if (!resetFlowCardPin) return () => navigation.navigate('SetCardPinSuccess');
      setShowPinSetModal(true);
    });

  // Every way of closing the final sheet ends here, so the customer can't return to the empty form
  // after a successful change.
  const leave = () => {
    setShowPinSetModal(false);
    navigation.goBack();
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => isBusy}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Continue"
          type={isBusy ? VynButtonTypes.LOADING : isMatched ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={() => setShowOTPModal(true)}
        />
      }
    >
      <CommonHeader
        text={resetFlowCardPin ? 'Reset card PIN' : 'Set card PIN'}
        onBackPress={() => !isBusy && navigation.goBack()}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <VynText color={THEME.text_body_main} style={styles.lead}>
          {`You need this 4-digit PIN to use ${nameOf(network ?? primary?.network)} in stores and at ATMs.`}
        </VynText>
        <FormCard style={styles.card}>
          <PinEntries typed={typed} onChange={setTyped} onFulfill={Keyboard.dismiss} />
          <AnnouncedText
            size="xxs"
            fontStyle="bold"
            color={isMatched ? THEME.text_status_good : THEME.text_error}
            style={styles.outcome}
          >
            {isCompared ? (isMatched ? 'PIN matched' : 'PIN did not match') : ''}
          </AnnouncedText>
        </FormCard>
        <PinPromise />
      </ScrollView>
      <SetPinOtpModal
        isVisible={showOTPModal}
        closeModal={() => setShowOTPModal(false)}
        onVerified={submit}
      />
      <InfoSheet
        isVisible={showPinSetModal}
        onClose={leave}
        isDone
        title="Your new card PIN is set"
        text="Your old card PIN will no longer work."
        button="Done"
      />
    </Screen>
  );
}

/**
 * `outcome` reserves a height of 18 even while its text is empty, which keeps the form from
 * jumping when the result of the comparison appears.
 */
const styles = StyleSheet.create({
  outcome: { minHeight: 18 },
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.m, paddingVertical: DIMENSIONS.SPACING.l },
  lead: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
  card: {
    gap: DIMENSIONS.SPACING.m,
    paddingTop: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
  },
});
