/*
 * Runs the subscription page: it loads the shared subscription data, shows it as a list and owns
 * the sheets that open over it. Data flows down from the subscriptions store, and answers to
 * debits come back up through one callback. That callback asks for confirmation, sends the answer
 * directly or starts an authentication flow. When the flow ends, the list is marked as outdated
 * and fetched again, so the page shows the state after the answer.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { showToast } from '../../../../core/logging/showToast';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { keyValueStore } from '../../../../platform/keyValueStore';
import { StoriesModal } from '../../../../shared/home/prompts/StoriesModal';
import { InAppPayment, type InAppPaymentHandle } from '../../../../shared/store/payment/InAppPayment';
import type { WaitingDebit } from '../../../../shared/subscriptions/mandates/CardMandate';
import { afaStatusObj, FIRST_VISIT_KEY } from '../../../../shared/subscriptions/mandates/processData';
import { subscriptions } from '../../../../shared/subscriptions/mandates/subscriptions';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { ListError } from '../../../../ui/placeholders/ListError';
import { QueryContent } from '../../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../../ui/ScreenWithHeader';
import { ConfirmSheet } from '../../../../ui/sheets/ConfirmSheet';
import { InfoSheet } from '../../../../ui/sheets/InfoSheet';
import { useLastNonNull } from '../../../../ui/sheets/useLastNonNull';
import { DashboardHead } from './DashboardHead';
import { answerBody, answerDebit, type DebitAnswer, logAnswer, needsAuthentication } from './debitAnswers';
import { HowitWorksModal } from './HowitWorksModal';
import { NotificationModal } from './NotificationModal';
import { SubList } from './SubList';

const pageName = 'SubscriptionDashboard';

/**
 * These texts serve as React keys in the sheet that shows them, so no two may be equal.
 */
const howItWorks = [
  'This page shows the merchants that can charge your card automatically.',
  'We’ll tell you at least 24 hours before a merchant charges your card.',
  'You must approve payments above ₹15,000 or above the limit you set.',
  'You can set a limit for a subscription, or deactivate it, at any time.',
];

/** Lists the subscriptions that merchants debit from the card, and the debits that need the customer's approval. */
export default function SubscriptionDashboard() {
  const navigation = useNavigation();
  const params = useParams('SubscriptionDashboard');
  const { data, isLoading, hasFailed } = subscriptions.useData();
  const payment = useRef<InAppPaymentHandle>(null);
  // One value for three sheets means that at most one of them can be open. Undefined means that
  // none is.
  const [sheet, setSheet] = useState<'approval' | 'channels' | 'how'>();
  const [isStoryVisible, setIsStoryVisible] = useState(false);
  const [rejected, setRejected] = useState<WaitingDebit | null>(null);
  // The rejected debit is set to null at the moment the sheet closes. The last one is kept for the
  // text, so the merchant's name doesn't change to "The merchant" while the sheet is still
  // disappearing.
  const shownDebit = useLastNonNull(rejected);
  const closeSheet = () => setSheet(undefined);

  // Asks for the data at each focus, and leaves it to the store to decide whether a request is
  // needed.
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    subscriptions.fetchIfNeeded();
  });
  useEffect(() => {
    // Refetches the list after a push notification, even if the page is already open, because the list may be older
    // than the notification.
    if (params?.calledFrom !== 'PN') return;
    // This must come before the fetch, which could otherwise find the present list good enough and
    // do nothing. The effect depends on the params object, so a second notification with new
    // params runs it again.
    subscriptions.invalidate();
    subscriptions.fetchIfNeeded();
  }, [params]);

  // Undefined until data has arrived, and false for data that reports an error, so the
  // introduction isn't used up on a page that shows no list.
  const isFirstVisit = data?.isSubFirstTime && !data.isError;
  // Clearing isSubFirstTime in the shared data turns isFirstVisit false, so the effect doesn't
  // open the stories a second time. They stay open all the same, because their visibility has its
  // own state. A failed write to the key-value store is ignored, as it must not disturb the page.
  useEffect(() => {
    if (!isFirstVisit) return;
    setIsStoryVisible(true);
    keyValueStore.set(FIRST_VISIT_KEY, 'true').catch(() => {});
    subscriptions.updateData((list) => ({ ...list, isSubFirstTime: false }));
  }, [isFirstVisit]);

  // The empty dependency list is right because only state setters, a ref and imported functions
  // are used. The function stays the same between renders, which the memoised cards of the list
  // rely on.
  const answer = useCallback((debit: WaitingDebit, given: DebitAnswer) => {
    // A rejection isn't sent yet. It only opens the confirmation sheet, which sends it once the
    // customer agrees.
    if (given === afaStatusObj.REJECT) return setRejected(debit);
    if (!needsAuthentication(debit)) return void answerDebit(debit, given);
    // This path doesn't go through answerDebit, so the answer is logged here. The answer itself
    // travels in the request body of the payment flow, and the result arrives in
    // onCompletionHandler below.
    logAnswer(given);
    payment.current?.initFlow({
      flowType: 'SUBSCRIPTION',
      reqBody: answerBody(debit, given),
      vendor: debit.mandaterequest,
    });
  }, []);
  const showApprovalInfo = useCallback(() => setSheet('approval'), []);

  // Data that is present decides by its own isError, and hasFailed counts only if there is none.
  // If a refetch fails while a good list is shown, this stays false: the list remains, and the
  // failure is passed to the QueryContent in its header.
  const isUnreadable = data ? data.isError : hasFailed;
  // Loading covers the first fetch and a retry after an error. With a readable list it is false,
  // so a refetch in the background doesn't replace the list with a loader.
  return (
    <>
      <ScreenWithHeader
        navigation={navigation}
        title="My Subscriptions"
        isLoading={isUnreadable ? isLoading : !data}
      >
        {isUnreadable && (
          <ListError hasFailed header="Oh no!" description="We are unable to fetch your subscriptions.">
            <VynButton text="Retry" onPress={subscriptions.fetchIfNeeded} />
          </ListError>
        )}
        {data && !data.isError && (
          <SubList
            mandateRequests={data.mandateRequests}
            onAnswer={answer}
            showInfoModal={showApprovalInfo}
            header={
              <QueryContent
                what="your subscriptions"
                hasFailed={hasFailed}
                onRetry={subscriptions.fetchIfNeeded}
                placeholder={null}
              >
                <DashboardHead
                  {...data}
                  showChannels={() => setSheet('channels')}
                  showHowitWorks={() => setSheet('how')}
                />
              </QueryContent>
            }
            none={
              <ListError
                header="You have no subscriptions yet"
                description="You’ll see the subscriptions that you pay for with your card here."
              />
            }
          />
        )}
        <InfoSheet
          isVisible={sheet === 'approval'}
          onClose={closeSheet}
          icon="info"
          title="Why do I need to approve?"
          text="Subscription amounts more than Rs. 15000 or greater than the max limit set by you require approval before the debit. Please approve the following for continuing your service."
          button="Got It"
        />
        {data && (
          <NotificationModal
            isVisible={sheet === 'channels'}
            notificationPreference={data.mandateCustPreferenceNotification}
            closeModal={closeSheet}
          />
        )}
        <HowitWorksModal
          data={howItWorks}
          howitWorksVisible={sheet === 'how'}
          setShowHowitWorks={closeSheet}
        />
        <ConfirmSheet
          isVisible={rejected !== null}
          closeModal={() => setRejected(null)}
          icon="cancel"
          isFinal
          title="Reject this payment?"
          text={`${shownDebit?.merchant ?? 'The merchant'} won’t get this payment and may end your subscription.`}
          confirm="Yes, reject"
          onConfirmPress={() => {
            // Uses rejected and not shownDebit, because shownDebit keeps its value after closing
            // and could send an answer for a debit that is no longer being asked about.
            if (rejected) answerDebit(rejected, afaStatusObj.REJECT);
            // The sheet closes without waiting for the answer to be sent. The debit's card shows
            // the progress from then on.
            setRejected(null);
          }}
          cancel="Not now"
        />
        <StoriesModal
          isVisible={isStoryVisible}
          calledFrom="subscription"
          onFinish={() => setIsStoryVisible(false)}
          onBackButton={() => setIsStoryVisible(false)}
        />
      </ScreenWithHeader>
      <InAppPayment
        ref={payment}
        onCompletionHandler={({ status }) => {
          // Only these two statuses show a message. Any other one leads straight to the refetch.
          if (status === 'PENDING')
            showToast('Your approval is not complete. Please approve or reject the payment again.');
          if (status === 'ERROR') showToast('Something went wrong. Please try after some time');
          // Runs for every status, even after an error, because the debit may have changed during
          // the flow. As above, the list has to be invalidated first for the fetch to take place.
          subscriptions.invalidate();
          subscriptions.fetchIfNeeded();
        }}
      />
    </>
  );
}
