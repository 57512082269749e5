/*
 * Reduces the loan offer query to one of three states: not loaded, no offer, or an offer. That
 * state picks both the message and the footer buttons, so the page changes by itself when a
 * refetch brings an offer. Opening the page and pressing "Try again" refetch the offer in the same
 * way.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { loanOffer, mayBorrow } from '../../../shared/loans/loanOffer';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { logLoanAction, logLoanPage } from '../logLoan';

const pageName = 'NonEligiblePlScreen';

/**
 * The keys are the states that the component derives. StatusMark gets isGood, and the other fields
 * are passed to Message as props.
 */
const messages = {
  unread: {
    isGood: null,
    title: 'We couldn’t load your loan offer',
    paragraphs: ['Please try again in a moment.'],
  },
  none: {
    isGood: null,
    title: 'No VynCash loan offer yet',
    paragraphs: [
      'We can’t offer you a loan on your card right now. Use your card and pay your bills on time. You may get an offer next month.',
    ],
  },
  offered: {
    isGood: true,
    title: 'You have a loan offer now',
    paragraphs: [
      'You can take a loan on your card. We’ll send the money to your bank account within 48-72 hours.',
    ],
  },
};

/**
 * Shown if the customer has no loan offer, or if the offer couldn't be loaded. Refetches the offer when the page opens,
 * because the customer may have a new offer.
 */
export default function NonEligiblePlScreen() {
  const navigation = useNavigation();
  const { data, hasFailed, isLoading } = loanOffer.useData();
  // Invalidates before fetching, so that an offer that is already loaded doesn't count as current
  // and prevent the request.
  const refetchOffer = () => {
    loanOffer.invalidate();
    loanOffer.fetchIfNeeded();
  };
  useEffect(() => {
    logLoanPage(pageName);
    loanOffer.invalidate();
    loanOffer.fetchIfNeeded();
  }, []);

  // Serves both the footer button and the back key. The returned true marks the back key as
  // handled.
  const leave = () => {
    logLoanAction(pageName, 'GoToMyCard');
    navigation.navigate('PrimaryControls');
    return true;
  };
  // A failure comes first, even if an earlier offer is still in the data. "none" also applies
  // before the first answer, when the loading state of the screen covers it.
  const state = hasFailed ? 'unread' : data && mayBorrow(data) ? 'offered' : 'none';
  const { isGood, ...message } = messages[state];
  // The loading state only shows without data, so a refetch leaves a known offer on the screen.
  // "Go to My Card" is tinted when another button stands beside it, and keeps the standard look
  // when it is the only one.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="VynCash"
      onBackPress={leave}
      isLoading={isLoading && !data}
      screenBgColor={THEME.bg_white}
      footer={
        <>
          {state === 'unread' && <VynButton text="Try again" onPress={refetchOffer} />}
          {state === 'offered' && (
            <VynButton text="Apply Now" onPress={() => navigation.replace('StartLoanApplication')} />
          )}
          <VynButton {...(state === 'none' ? {} : tinted)} text="Go to My Card" onPress={leave} />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Message {...message} picture={<StatusMark isGood={isGood} />} />
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingBottom: DIMENSIONS.SPACING.l },
});
