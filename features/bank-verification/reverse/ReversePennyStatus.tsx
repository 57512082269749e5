/*
 * Fetches the status of the ₹1 payment shortly after the page gains focus, and shows the matching
 * message with a button for the next step. `ask` stores the answer in `outcome`, from which the
 * title, text, button and account details are derived. A failed request leaves no outcome, which
 * is shown as the unknown status and lets the customer ask again. The counter in `round` ties each
 * answer to its request, so that an answer arriving after a newer request or after leaving the
 * page is dropped.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { getChannelsAndVendors } from '../../../shared/launch/router/getChannelsAndVendors';
import { MIN_TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MessagePage } from '../../../ui/MessagePage';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RippleButton } from '../RippleButton';
import { type PennyStatus, readPennyStatus } from './pennyStatus';

/**
 * The keys are the three statuses of `PennyStatus` and `unknown`, which stands for having no
 * answer.
 */
const views = {
  success: {
    title: 'Bank Account Verified Successfully',
    text: 'We’ve confirmed that this bank account belongs to you.',
    button: 'Continue',
  },
  pending: {
    // This text is also shown to customers who returned from the UPI app without paying.
    title: 'We haven’t received your ₹1 yet',
    text: 'If you paid ₹1, your bank has not confirmed the payment yet. If the payment fails, your ₹1 will be refunded within 48 hours.',
    button: 'Check other ways',
  },
  fail: {
    title: 'We couldn’t verify your bank account',
    text: 'If ₹1 was debited from your account, it will be refunded within 48 hours.',
    button: 'Try again',
  },
  unknown: {
    title: 'We’re checking your payment',
    text: 'We can’t confirm your ₹1 payment yet. Please check the status before you pay again.',
    button: 'Check status',
  },
};

/**
 * Delay before the status of the ₹1 payment is fetched, in milliseconds, because the payment takes a moment to arrive.
 */
const STATUS_DELAY_MS = 3000;

/** Shows whether the customer's payment of ₹1 has verified the account. */
export default function ReversePennyStatus() {
  const navigation = useNavigation();
  // Starts as true, so the page shows loading during the delay and not the unknown status.
  const [isAsking, setIsAsking] = useState(true);
  const { isBusy, run } = useTask();
  const [outcome, setOutcome] = useState<PennyStatus | null>(null);
  // Number of the current request. Leaving the page raises it too, which makes a running request
  // outdated.
  const round = useRef(0);

  const ask = async () => {
    round.current += 1;
    const own = round.current;
    setIsAsking(true);
    try {
      const read = await readPennyStatus();
      // For example, a request starts as round 1 and the customer leaves, which makes it 2. As 1
      // is not 2, the answer changes nothing.
      if (own !== round.current) return;
      EventLogger.pageEvent({ pageName: 'PennyDropStatus', status: read.status });
      setOutcome(read);
    } catch (error) {
      if (own !== round.current) return;
      // Removes an earlier answer, so an old result isn't shown as if it were the current one.
      setOutcome(null);
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getStatus in useReversePenny ${error}`);
    }
    // Only the current request gets here. An outdated one has returned above and can't end the
    // loading of a newer one.
    setIsAsking(false);
  };
  useFocusEffect(() => {
    // Needed when the page gains focus again, because an earlier request has set it to false.
    setIsAsking(true);
    const timer = setTimeout(ask, STATUS_DELAY_MS);
    return () => {
      clearTimeout(timer);
      // Clearing the timer stops only a request that has not begun. This line covers one that is
      // already running.
      round.current += 1;
    };
  });

  const status = outcome?.status ?? 'unknown';
  const { title, text, button } = views[status];
  const goOn = () =>
    run(async () => {
      // Asks at once, without the delay, and stays on the page.
      if (status === 'unknown') return ask();
      if (status === 'success') return () => navigation.navigate('StatusScreen');
      // Reached for pending and failed payments: both lead to whichever way of verification is
      // offered next. Navigation is returned as a function, not carried out inside the task.
      const openWay = await getChannelsAndVendors();
      return () => openWay(navigation);
    });

  // The mark is good for success, bad for a failure and neutral (null) for pending and unknown.
  // Remaining attempts are shown only after a failure.
  return (
    <MessagePage
      isLoading={isAsking || isBusy}
      picture={
        <StatusMark isGood={status === 'success' || status === 'fail' ? status === 'success' : null} />
      }
      title={title}
      subject={
        outcome?.attempts && status === 'fail' && <VynText fontStyle="semiBold">{outcome.attempts}</VynText>
      }
      paragraphs={[text]}
      back={<RippleButton size={MIN_TOUCH_SIZE / 2} color={palette.ink} navigation={navigation} />}
      footer={<VynButton text={button} onPress={goOn} />}
    >
      {outcome?.rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <VynText size="xs" color={THEME.text_gray}>
            {label}
          </VynText>
          <VynText fontStyle="bold">{value}</VynText>
        </View>
      ))}
    </MessagePage>
  );
}

const styles = StyleSheet.create({ row: { width: '80%', gap: DIMENSIONS.SPACING.xxs } });
