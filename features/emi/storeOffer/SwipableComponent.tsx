import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkForKey, textAt } from '../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { exclusiveAroundYouOfferData } from '../../../shared/nearby/exclusiveAroundYouOfferData';
import { exclusiveOfferState as states } from '../../../shared/nearby/exclusiveOfferState';
import { findCustomer } from '../../../shared/nearby/findCustomer';
import { Block } from '../../../shared/rewards/storeOffer/Block';
import { Swiper } from '../../../ui/buttons/Swiper';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { ActivatedRow } from './ActivatedRow';
import { activateStoreOffer } from './activateStoreOffer';
import { OfferNotice } from './OfferNotice';
import { OfferTimeRow } from './OfferTimeRow';

interface SwipableComponentProps {
  /** The shop's exclusive offer, as the company answered. */
  exclusiveOfferData: unknown;
  storeUUId: string;
  offerUUId: string;
  navigation: Pick<AppNavigator, 'navigate'>;
  /** Turns the page's own scrolling on and off. */
  setSwipeEnabled: (enabled: boolean) => void;
}

const page = 'EmiStoreDetails';
const count = (details: Record<string, unknown>) =>
  amplitudeLogEvent(amplitudeEvents.OFFERS_AROUND_YOU, { screen_name: page, ...details });

function log(action: string, details: Record<string, unknown> = {}): void {
  count({ action_name: action, ...details });
  EventLogger.actionEvent({ pageName: page, action, ...details });
}

/** Lets a customer who is in the shop activate its exclusive offer, and shows how long that holds. */
export function SwipableComponent({
  exclusiveOfferData,
  storeUUId,
  offerUUId,
  navigation,
  setSwipeEnabled,
}: SwipableComponentProps) {
  const [state, setState] = useState(() => textAt('customerExclusiveOfferState', exclusiveOfferData));
  const [notice, setNotice] = useState(
    () => textAt('description', exclusiveOfferData) ?? 'You cannot avail this offer right now!',
  );

  useEffect(() => {
    if (state) {
      EventLogger.statusEvent({ statusKey: 'ExclusiveOfferState', statusValue: state });
      count({ swipeStatu: state });
    }
    // The phone's question comes now, not in the middle of a swipe.
    findCustomer();
    // Only how the offer stood when the page opened.
  }, []);

  const letScroll = (enabled: boolean) => os.name === 'ios' && setSwipeEnabled(enabled);

  async function activate() {
    EventLogger.handleRating(false, 'StoreComponents');
    log('SwipeSuccess');
    letScroll(true);
    setState(states.SWIPE_COMPLETE);
    const activation = await activateStoreOffer(storeUUId, offerUUId);
    if (activation.state) log('offerActivationApiSuccess', { status: activation.state });
    if (activation.notice) setNotice(activation.notice);
    if (activation.message) toast.show(activation.message);
    setState(activation.state ?? states.EXCLUSIVE_OFFER_CONSTRUCT_GENERATED);
  }

  const expire = () => setState(states.EXPIRED);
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
              log('SwipeFailed');
              letScroll(true);
            }}
            onSwipeComplete={activate}
          />
        </Block>
      );
    case states.SWIPE_COMPLETE:
      return (
        <View style={styles.loader}>
          <VynLoader height={62} width={62} />
        </View>
      );
    case states.EXCLUSIVE_OFFER_ACTIVE:
      return <ActivatedRow expiry={checkForKey('expiry', exclusiveOfferData, true)} onEnd={expire} />;
    case states.ACTIVATED:
      return <ActivatedRow expiry={exclusiveAroundYouOfferData.activatedOfferData?.expiry} onEnd={expire} />;
    case states.EXPIRED:
      return <OfferTimeRow text="Offer Expired" secondsLeft={0} />;
    case states.FAR_FROM_STORE:
    case states.SIMILAR_OFFER_ACTIVATED:
      return <OfferNotice text={notice} />;
    case states.COUNT_EXCEEDED:
      return (
        <OfferNotice text={notice} openHistory={() => navigation.navigate('AroundYouActivityHistory')} />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({ loader: { height: 62 } });
