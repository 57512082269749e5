/*
 * Loads the delivery history of a card whenever the page gets focus and draws it as a timeline,
 * with the last entry as the current status. For a returned card it also loads the support
 * tickets, because these show whether the customer has already asked for the card to be sent
 * again. That decides between a link to the tickets and the buttons for a new request. Tracking
 * data and tickets live in shared stores, while the page itself keeps only the loading state, the
 * state of the sheet and a note of a request just made.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { getFormattedDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { sendOnce } from '../../../core/requests/sendOnce';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ActivateCardPrompt } from './ActivateCardPrompt';
import { AddressBox } from './AddressBox';
import { CardDeliveryUpdatesView } from './CardDeliveryUpdatesView';
import { ContactUs } from './ContactUs';
import { cardTracking } from './cardTracking';
import { RETURNED } from './courierStatus';
import { DeliveryCard } from './DeliveryCard';
import { DeliveryPage } from './DeliveryPage';
import { createRedispatchTicket, findOpenDeliveryTicket } from './deliveryTicket';
import { getDeliveryStatus } from './getDeliveryStatus';
import { ResendSheet } from './ResendSheet';

/**
 * Page that tracks a physical card from printing to delivery. If the card was returned, the customer can ask support to
 * send it again.
 */
export default function NewTrackCard() {
  const navigation = useNavigation();
  const tracking = cardTracking.useData((state) => state.data);
  const { data: tickets, isLoading: isAsking, hasFailed } = customerTickets.useData();
  // Only an explicit `false` hides the activation prompt; a missing entry counts as true. The
  // prompt also needs a step other than CARD_PRINTED in the history, so a card that has only been
  // printed doesn't get it yet.
  const isVirtual = useSession((data) => data.virtual[0]) !== false;
  // Starts as true and is never set back to true, so only the first load covers the page. Later
  // reloads keep the old timeline visible.
  const [isLoading, setIsLoading] = useState(true);
  const [showAddressModal, setShowAddressModal] = useState(false);
  /**
   * True after the customer has asked support to send the card again. The list of support tickets may not contain this
   * request yet.
   */
  const [isRaised, setIsRaised] = useState(false);
  // `isBusy` also keeps the buttons on the page while a request is running. The request may reload
  // the tickets, and that loading state alone would replace the buttons with the placeholder.
  const { isBusy, run } = useTask();

  // Resolves to the tickets, or to undefined after showing a toast. Because the error ends here, a
  // failure to load tickets doesn't make `trackNewCard` leave the page.
  const lookForTicket = () =>
    customerTickets.refetch().catch((error): undefined => {
      showErrorToast(error, { 500: 'Service Unavailable' }, 'Error in Service', 'long');
    });

  const trackNewCard = async () => {
    try {
      const { statusList } = await cardTracking.refetch();
      const current = statusList.at(-1);
      // An empty history is treated like a failed request, since there would be no status to show.
      if (!current) throw new Error('The response contains no delivery status');
      // Once the tickets have been reloaded, the list alone tells whether a request is open, so
      // the local note is dropped. If the reload fails, the note stays, and a customer who has
      // just asked isn't offered the buttons again.
      if (current.status === RETURNED && (await lookForTicket())) setIsRaised(false);
    } catch (error) {
      // Only goes back if the customer is still on this page. They may have opened another page meanwhile, such as the
      // QR code scanner.
      if (isSessionExpired(error) || !navigation.isFocused()) return;
      EventLogger.errorLog({
        showMessage: false,
        type: 'CATCH',
        fileName: 'NewTrackCard',
        funcName: 'trackNewCard',
        error,
      });
      showStandardErrorToast(error);
      navigation.goBack();
    } finally {
      // Runs after the early return above too, so the page isn't stuck in its loading state when
      // the customer comes back to it.
      setIsLoading(false);
    }
  };

  useFocusEffect(() => {
    analytics.event('Page_NewTrackCard');
    // Not awaited, because the function handles its own errors.
    trackNewCard();
  });

  // Creates the support ticket directly, without opening the sheet for the address.
  const raiseRequest = () =>
    run(async () => {
      const sent = await sendOnce({
        id: 'card again',
        // Returns true to match `find`, so both report a created request in the same way.
        async send() {
          await createRedispatchTicket();
          return true;
        },
        // Reloads the tickets first, because the list in memory may be older than the request. An
        // open delivery ticket shows that the request has arrived.
        find: async () => findOpenDeliveryTicket(await customerTickets.refetch()) && true,
        onEnd: customerTickets.invalidate,
        texts: {
          made: 'We’re sending your card to you again',
          notMade: 'We didn’t get your request to send the card again. Please try again.',
        },
      });
      // Replaces the buttons with the link to the tickets at once, even if the ticket isn't in the
      // list yet.
      if (sent.is === 'made') setIsRaised(true);
      // Only a refusal comes with an error to explain here.
      if (sent.is === 'refused') showErrorToast(sent.error, {}, 'Please try after some time', 'long');
    });

  // Empty until the first response arrives. The code below then works with an undefined status,
  // while `!tracking` keeps the page in its loading state.
  const statusList = tracking?.statusList ?? [];
  const status = statusList.at(-1)?.status;
  const isReturned = status === RETURNED;
  // Either sign is enough: the note covers a request made a moment ago, and the ticket covers one
  // made on an earlier visit. Both count only while the card is returned, so an old ticket has no
  // effect once the courier reports another status.
  const isComingAgain = isReturned && (isRaised || findOpenDeliveryTicket(tickets ?? []) !== undefined);
  const { title, subTitle } = getDeliveryStatus(status);
  return (
    <DeliveryPage title="Track your card" isLoading={isLoading || !tracking}>
      <DeliveryCard>
        <VynText size="m" textAlign="left" accessibilityRole="header">
          Your Quorvel is{' '}
          <VynText size="m" fontStyle="bold">
            {title}
          </VynText>
        </VynText>
        <VynText textAlign="left" color={THEME.text_body_main}>
          {subTitle}
        </VynText>
        <View style={styles.timeline}>
          {statusList.map((entry, index) => (
            <Step key={`${entry.status} ${index}`} {...entry} isLast={index === statusList.length - 1} />
          ))}
        </View>
      </DeliveryCard>
      {isComingAgain && (
        <ActionRow
          icon="confirmation-number"
          title="We’re sending your card to you again"
          text="See the status of your support request"
          onPress={() => navigation.navigate('OpenClosedTicket', { calledFrom: 'NewTrackCard' })}
        />
      )}
      {isReturned && !isComingAgain && (
        // If the support tickets can't be loaded, the "Raise a request" button is hidden, because the customer may
        // already have asked support to send the card again.
        <QueryContent
          what="your support requests"
          hasFailed={hasFailed}
          onRetry={customerTickets.fetchIfNeeded}
          placeholder={<Skeleton style={styles.loading} />}
        >
          {!hasFailed && (isBusy || !isAsking) && (
            <View style={styles.buttons}>
              <VynButton
                text="Resend Card"
                type={VynButtonTypes.ACTIVE}
                width={VynButtonWidthSize.LARGE}
                onPress={() => setShowAddressModal(true)}
              />
              <UnderlineButton
                text={isBusy ? 'Sending your request …' : 'Raise a request'}
                onPress={raiseRequest}
              />
            </View>
          )}
        </QueryContent>
      )}
      <ActivateCardPrompt
        isVisible={
          isVirtual && !isReturned && statusList.some(({ status: passed }) => passed !== 'CARD_PRINTED')
        }
      />
      <CardDeliveryUpdatesView delPartnerLogo={tracking?.partnerLogo} />
      <AddressBox title="Your delivery address" lines={tracking?.deliveryAddress ?? []} />
      <ContactUs />
      {tracking && (
        <ResendSheet
          isVisible={showAddressModal}
          onClose={() => setShowAddressModal(false)}
          address={tracking.deliveryAddress}
          isAddressWhole={tracking.isAddressWhole}
        />
      )}
    </DeliveryPage>
  );
}

interface StepProps {
  status: string;
  date?: string;
  isLast: boolean;
}

/**
 * Draws one entry of the timeline: a dot with an icon, the title and the day, if known. The last
 * entry is bold and has no line below its dot, because nothing follows it.
 */
function Step({ status, date, isLast }: StepProps) {
  // The same title completes the sentence “Your Quorvel is …” at the top of the page, so its first
  // letter is capitalised only here. It must not be empty, because `title[0]` would then be
  // undefined and the call would throw.
  const { title } = getDeliveryStatus(status);
  // A return is the only step drawn as a failure; every other status gets the success colour and a
  // check mark.
  const colour = status === RETURNED ? THEME.state_failed : THEME.state_success;
  return (
    <View style={styles.step}>
      <View style={styles.rail}>
        <View style={[styles.dot, { backgroundColor: colour }]}>
          <Icon
            name={status === RETURNED ? 'refresh' : 'check'}
            size={12}
            color={THEME.text_white}
            strokeWidth={3}
          />
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <VynText fontStyle={isLast ? 'bold' : 'normal'} textAlign="left" style={styles.stepText}>
        {title[0].toUpperCase() + title.slice(1)}
      </VynText>
      <VynText size="xxs" color={THEME.text_gray}>
        {date ? getFormattedDate({ date, format: 'DD MMM' }) : ''}
      </VynText>
    </View>
  );
}

/**
 * Used for both the step and its rail. The step aligns its children to the top, so the rail
 * doesn't stretch by itself and needs its own minimum height. With 40 and a dot of 20, the line
 * gets the remaining 20 and reaches down to the next dot.
 */
const STEP_HEIGHT = 40;

const styles = StyleSheet.create({
  timeline: { marginTop: DIMENSIONS.SPACING.s },
  step: {
    minHeight: STEP_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: DIMENSIONS.SPACING.sm,
  },
  rail: { width: 20, minHeight: STEP_HEIGHT, alignItems: 'center' },
  dot: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, width: 2, backgroundColor: THEME.divider_grey },
  stepText: { flex: 1 },
  buttons: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  loading: { width: DIMENSIONS.CONTAINER_WIDTH, height: 88, borderRadius: DIMENSIONS.BORDER_RADIUS_2 },
});
