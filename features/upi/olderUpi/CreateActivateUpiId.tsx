/*
 * Runs the registration of a UPI ID and shows its three stages. After a pause for the SMS,
 * `registerUpi` reports partial changes, which are merged into one state, and the title, stages,
 * message and button are all derived from it. Each attempt has its own token, so reports from an
 * attempt that was replaced or left are dropped. Leaving is possible once the registration has
 * succeeded or failed.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Screen } from '../../../ui/Screen';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { notRegistered, type Registration, registerUpi } from './registerUpi';

/** Usual delivery time of an SMS, in milliseconds. */
const SMS_MS = 5000;

/** Waits until the customer's SMS has probably reached the backend, then creates the UPI ID. */
export default function CreateActivateUpiId() {
  const navigation = useNavigation();
  const { encryptedMessage = '' } = useParams('CreateActivateUpiId') ?? {};
  const [registration, setRegistration] = useState(notRegistered);
  // Holds the token of the current attempt. It is a ref because changing it must not redraw the
  // page and callbacks must see its newest value.
  const run = useRef({});

  // A fresh object equals nothing but itself, so it serves as the attempt's identity. If a first
  // attempt reports late after Retry has stored a second token, the comparison fails and the
  // report can't overwrite the newer state. Changes are merged, so a report may name just the
  // stages that moved.
  const register = useCallback(() => {
    const own = {};
    run.current = own;
    return registerUpi(encryptedMessage, (changes) => {
      if (run.current === own) setRegistration((before) => ({ ...before, ...changes }));
    });
  }, [encryptedMessage]);
  // Just the first attempt waits for the SMS; Retry calls `register` at once. A new
  // `encryptedMessage` makes a new `register`, which cancels the old wait and starts another.
  useEffect(() => {
    const timer = setTimeout(register, SMS_MS);
    return () => {
      clearTimeout(timer);
      // Stopping the timer isn't enough once an attempt is running. An empty new token matches
      // none, so its later reports are ignored.
      run.current = {};
    };
  }, [register]);

  const { verifyingState, creatingActivatingState, createdActivatedState } = registration;
  const isDone = createdActivatedState === 'success';
  const hasFailed = verifyingState === 'failed' || creatingActivatingState === 'failed';
  // Does nothing while the stages are running, yet returns true even then, which in React Native's
  // back handling means that the press has been dealt with.
  const leave = () => {
    if (isDone || hasFailed) navigation.navigate('UpiLandingPage');
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      statusBgColor="white"
      screenBgColor={THEME.bg_primary_background}
      barStyle="dark-content"
      onBackPress={leave}
      footer={
        (isDone || hasFailed) && (
          <VynButton text={isDone ? 'Next' : 'Retry'} onPress={isDone ? leave : register} />
        )
      }
    >
      <CommonHeader
        text={verifyingState === 'success' ? 'Activating your UPI ID' : 'Creating your UPI ID'}
        showBack={isDone || hasFailed}
        onBackPress={leave}
      />
      <View style={styles.page}>
        <View style={styles.stages}>
          <StageRow text="Verifying your mobile number" state={verifyingState} isRunning={!hasFailed} />
          <StageRow text="Creating your UPI ID" state={creatingActivatingState} isRunning={!hasFailed} />
          <StageRow text="Ready to pay" state={createdActivatedState} isRunning={!hasFailed} />
        </View>
        <AnnouncedText color={THEME.text_body_main} style={styles.text}>
          {textFor(registration)}
        </AnnouncedText>
      </View>
    </Screen>
  );
}

/**
 * Success is tested first and the waiting text is what remains. A failed verification comes before
 * a failed creation, so the customer reads about the earliest stage that went wrong.
 */
function textFor({
  createdActivatedState,
  verifyingState,
  creatingActivatingState,
  userUpiVpa,
}: Registration) {
  if (createdActivatedState === 'success') return `UPI ID : ${userUpiVpa}`;
  if (verifyingState === 'failed')
    return 'SIM verification failed, please try again with your registered SIM card';
  if (creatingActivatingState === 'failed') return 'We couldn’t create your UPI ID. Please try again.';
  return 'Please don’t close the app or click back while verification is in progress';
}

interface StageRowProps {
  text: string;
  state: Registration['verifyingState'];
  /** False after a step has failed. The spinners of the remaining steps then stop. */
  isRunning: boolean;
}

/**
 * Anything that is neither processing nor success gets the mark for failure. When another stage
 * fails, a row still in processing keeps its spinner, but it stands still.
 */
const StageRow = ({ text, state, isRunning }: StageRowProps) => (
  <View style={styles.stage}>
    {state === 'processing' ? (
      <Spinner animating={isRunning} color={THEME.waitlist_blue} style={styles.mark} />
    ) : (
      <StatusMark isGood={state === 'success'} size={32} />
    )}
    <VynText fontStyle="semiBold" textAlign="left">
      {text}
    </VynText>
  </View>
);

/**
 * `mark` has the same 32 as the status mark, so a row doesn't shift when its spinner is replaced.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingTop: DIMENSIONS.SPACING.l },
  stages: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.l,
    padding: DIMENSIONS.SPACING.l,
  },
  stage: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  mark: { width: 32, height: 32 },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
});
