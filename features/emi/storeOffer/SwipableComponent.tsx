/*
 * Shows a store's exclusive offer as a small state machine: `state` selects a swiper, a loader, a
 * countdown or a notice. The first state comes from the backend's offer data; a swipe then moves
 * it to the loader and on to the state that the activation returns. The end of the countdown moves
 * it to expired. The expiry can also come from the active offer that is shared with other pages.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkForKey, stringAt } from '../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { activateStoreOffer } from '../../../shared/nearby/activateStoreOffer';
import { endActiveOffer, useActiveOffer } from '../../../shared/nearby/activeOffer';
import { exclusiveOfferState as states } from '../../../shared/nearby/exclusiveOfferState';
import { findCustomer } from '../../../shared/nearby/findCustomer';
import type { Shop } from '../../../shared/nearby/Shop';
import { Block } from '../../../shared/rewards/storeOffer/Block';
import { Swiper } from '../../../ui/buttons/Swiper';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { ActivatedRow } from './ActivatedRow';
import { OfferNotice } from './OfferNotice';
import { OfferTimeRow } from './OfferTimeRow';

interface SwipableComponentProps {
  /** Untyped backend response about the store's exclusive offer. */
  exclusiveOfferData: unknown;
  shop: Shop;
  offerUUId: string;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Enables or disables the scrolling of the page. */
  setSwipeEnabled: (enabled: boolean) => void;
}

const page = 'EmiStoreDetails';
/**
 * Reports to Amplitude only, while `log` below also reports to `EventLogger`. The details are
 * spread last, so they can replace `screen_name`.
 */
const count = (details: Record<string, unknown>) =>
  amplitudeLogEvent(amplitudeEvents.OFFERS_AROUND_YOU, { screen_name: page, ...details });

function log(action: string, details: Record<string, unknown> = {}): void {
  count({ action_name: action, ...details });
  EventLogger.actionEvent({ pageName: page, action, ...details });
}

const stateIn = (offer: unknown) => stringAt('customerExclusiveOfferState', offer);
const noticeIn = (offer: unknown) =>
  stringAt('description', offer) ?? 'You cannot avail this offer right now!';

/** Activates a store's exclusive offer with a swipe and shows the remaining time. The customer must be in the store. */
export function SwipableComponent({
  exclusiveOfferData,
  shop,
  offerUUId,
  navigation,
  setSwipeEnabled,
}: SwipableComponentProps) {
  // Remembers which offer data the state was taken from, so that a refetch can be noticed during a
  // render.
  const [lastOfferData, setLastOfferData] = useState(exclusiveOfferData);
  // The initial function runs on the first render only; later offer data gets in through the reset
  // below.
  const [state, setState] = useState(() => stateIn(exclusiveOfferData));
  const [notice, setNotice] = useState(() => noticeIn(exclusiveOfferData));
  const active = useActiveOffer();
  // Resets the state if the store offer was refetched, because the customer may have used the offer on another page.
  if (lastOfferData !== exclusiveOfferData && state !== states.SWIPE_COMPLETE) {
    // Makes the condition false for the next render; without it, setting state during a render
    // would loop. A refetch during SWIPE_COMPLETE waits, because the condition holds again once
    // the activation has set another state.
    setLastOfferData(exclusiveOfferData);
    setState(stateIn(exclusiveOfferData));
    setNotice(noticeIn(exclusiveOfferData));
  }

  useEffect(() => {
    if (state) {
      EventLogger.statusEvent({ statusKey: 'ExclusiveOfferState', statusValue: state });
      count({ swipeStatu: state });
    }
    // Requests the customer's location when the page opens. Otherwise the system's permission dialog could interrupt
    // the customer while they swipe to activate the offer.
    findCustomer();
    // The dependency list is empty, because only the first state of the offer should be logged.
  }, []);

  // Locks the page's scrolling during a swipe on iOS only; on other systems the page's setting
  // stays untouched.
  const letScroll = (enabled: boolean) => os.name === 'ios' && setSwipeEnabled(enabled);

  // The state changes before the request is sent, so the loader replaces the swiper while the
  // answer is pending.
  async function activate() {
    EventLogger.handleRating(false, 'StoreComponents');
    log('SwipeSuccess');
    letScroll(true);
    setState(states.SWIPE_COMPLETE);
    // This call must report failures in its result, because a rejection would skip the lines below
    // and leave the loader on the screen.
    const activation = await activateStoreOffer(shop, offerUUId);
    if (activation.state) log('offerActivationApiSuccess', { status: activation.state });
    if (activation.notice) setNotice(activation.notice);
    if (activation.message) toast.show(activation.message);
    // An activation without a state brings the swiper back, so the customer can try again. With
    // only a `message`, for example, they see a toast and then the swiper.
    setState(activation.state ?? states.EXCLUSIVE_OFFER_CONSTRUCT_GENERATED);
  }

  // Runs when the countdown ends. It also clears the shared active offer, so that other users of
  // it don't keep an expired one.
  const expire = () => {
    setState(states.EXPIRED);
    endActiveOffer();
  };
  // The shared offer wins if it belongs to this shop. Right after an activation, the offer data
  // fetched earlier may have no `expiry` yet.
  const expiry =
    active?.storeUuid === shop.storeUuid
      ? active.exclusiveOfferExpiry
      : checkForKey('expiry', exclusiveOfferData, true);
  switch (state) {
    case states.EXCLUSIVE_OFFER_CONSTRUCT_GENERATED:
      return (
        <Block>
          <Swiper
            text="Swipe to activate   >>"
            towards="left"
            width={DIMENSIONS.CONTAINER_WIDTH}
            size={62}
            canDisabled
            onStart={() => letScroll(false)}
            onFail={() => {
              // A failed swipe must release the scrolling too, or the page would stay locked on
              // iOS.
              log('SwipeFailed');
              letScroll(true);
            }}
            onSwipeComplete={activate}
          />
        </Block>
      );
    // The loader is as high as the swiper and the countdown row (62), so the content below doesn't
    // jump.
    case states.SWIPE_COMPLETE:
      return (
        <View style={styles.loader}>
          <VynLoader height={62} width={62} />
        </View>
      );
    case states.EXCLUSIVE_OFFER_ACTIVE:
    case states.ACTIVATED:
      return <ActivatedRow expiry={expiry} onEnd={expire} />;
    case states.EXPIRED:
      return <OfferTimeRow text="Offer Expired" secondsLeft={0} />;
    case states.FAR_FROM_STORE:
    case states.SIMILAR_OFFER_ACTIVATED:
      return <OfferNotice text={notice} />;
    // Only this notice gets the link to the history, which shows how earlier offers were used.
    case states.COUNT_EXCEEDED:
      return (
        <OfferNotice text={notice} openHistory={() => navigation.navigate('AroundYouActivityHistory')} />
      );
    // A missing or unknown state shows nothing.
    default:
      return null;
  }
}

const styles = StyleSheet.create({ loader: { height: 62 } });
