import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { needed } from '../../../core/errors/basicValidators';
import { tellFailure } from '../../../core/errors/tellFailure';
import { recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Reading } from '../../../ui/placeholders/Reading';
import { SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AddressBox } from './AddressBox';
import { type AddressLines, addressLinesOf } from './cardTracking';
import { type CourierStatus, courierStatus } from './courierStatus';
import { DeliveryCard } from './DeliveryCard';
import { DeliveryPage } from './DeliveryPage';
import { getDeliveryPartner } from './getDeliveryPartner';

interface Shown {
  deliveryAddress: AddressLines;
  status?: CourierStatus;
  latestStatus?: string;
}

const getDeliveryAddress = () =>
  new APIService(API_URLS.get_card_delivery_address, {
    queryParams: { cardToken: GLOBAL_DATA.cardToken ?? '' },
    validator: (answer): Shown => ({
      deliveryAddress: addressLinesOf(needed(recordAt('', answer), 'address')),
    }),
  }).sendRequest();

const trackCard = () =>
  new APIService(API_URLS.track_card, {
    pathParams: GLOBAL_DATA.cardToken ?? '',
    validator(answer): Shown {
      const activity = needed(recordsAt('shippingActivityList', answer), 'shippingActivityList').at(-1);
      return {
        deliveryAddress: addressLinesOf(recordAt('deliveryAddress', answer)),
        latestStatus: textAt('latestStatus', answer),
        status: courierStatus({
          description: activity && (textAt('description', activity) ?? ''),
          location: textAt('location', activity),
          eventDate: textAt('eventDate', activity),
          expectedDeliveryDate: textAt('expectedDeliveryDate', answer),
          receivedBy: textAt('receivedBy', answer),
        }),
      };
    },
  }).sendRequest();

/** What is asked, by the state of the card. In another state it isn't on its way. */
const requests: Readonly<Record<string, () => Promise<Shown>>> = {
  ISSUED: getDeliveryAddress,
  EMBOSSED: trackCard,
  PINSET: trackCard,
};

const notOnItsWay = (cardState: string) =>
  cardState === 'CLOSED'
    ? 'This card is closed, so none is on its way to you.'
    : 'Your card is being made. You can follow it here as soon as the courier has it.';

/** Follows a plastic card by what its courier says. */
export default function TrackCard() {
  const [cardState] = useState(() => GLOBAL_DATA.cardState[0] ?? '');
  const request = Object.hasOwn(requests, cardState) ? requests[cardState] : undefined;
  const [shown, setShown] = useState<Shown>();
  const [hasFailed, setHasFailed] = useState(false);
  const showPlastic = GLOBAL_DATA.bankCode === 'FED' && remoteConfigValues.trackCardPlastic === true;

  useFocusEffect(() => analytics.event('Page_TrackCard'));

  const load = async () => {
    if (!request) return;
    setHasFailed(false);
    try {
      setShown(await request());
    } catch (error) {
      setHasFailed(true);
      tellFailure(error, { 500: 'Service Unavailable' }, 'Please try after sometime', 'long');
    }
  };
  useEffect(() => void load(), []);

  return (
    <DeliveryPage title="Track your card" isLoading={request && !shown && !hasFailed}>
      {showPlastic && (
        <View style={styles.face}>
          <QuorvelFront
            firstName={GLOBAL_DATA.embosserNameLine1}
            lastName={GLOBAL_DATA.embosserNameLine2}
            material="PLASTIC"
          />
        </View>
      )}
      {!request && <Note text={notOnItsWay(cardState)} />}
      {request && (
        <Reading what="where your card is" hasFailed={hasFailed} onRetry={load} placeholder={null}>
          {shown && <Whereabouts {...shown} />}
        </Reading>
      )}
    </DeliveryPage>
  );
}

const Note = ({ text }: { text: string }) => (
  <DeliveryCard style={styles.status}>
    <RoundIcon name="credit-card" size={72} />
    <VynText color={THEME.text_body_main} style={styles.text}>
      {text}
    </VynText>
  </DeliveryCard>
);

const waitText = () =>
  GLOBAL_DATA.virtual[0] === false
    ? 'Your card is active, so you have it already.'
    : 'Your card is about to leave. You can follow it here as soon as the courier has it.';

function Whereabouts({ status, latestStatus, deliveryAddress }: Shown) {
  const partner = getDeliveryPartner();
  return (
    <>
      {!status && latestStatus === undefined && <Note text={waitText()} />}
      {status && (
        <DeliveryCard style={styles.status}>
          <RoundIcon name={status.icon} size={72} />
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            {status.marker}
          </VynText>
          {status.texts.length > 0 && (
            <VynText size="xxs" color={THEME.text_gray}>
              Last Update Status
            </VynText>
          )}
          {status.texts.map((text) => (
            <VynText key={text} color={THEME.text_body_main} style={styles.text}>
              {text}
            </VynText>
          ))}
        </DeliveryCard>
      )}
      {(partner || latestStatus || GLOBAL_DATA.awbNumber) && (
        <DeliveryCard>
          {latestStatus && <VynText textAlign="left">{`Courier’s status: ${latestStatus}`}</VynText>}
          {partner && <VynText textAlign="left">{partner}</VynText>}
          {GLOBAL_DATA.awbNumber && (
            <VynText textAlign="left" selectable>{`AWB Number: ${GLOBAL_DATA.awbNumber}`}</VynText>
          )}
        </DeliveryCard>
      )}
      <AddressBox title="Your card goes to" lines={deliveryAddress} />
    </>
  );
}

const styles = StyleSheet.create({
  face: { height: SCREEN_HEIGHT * 0.32, alignItems: 'center' },
  status: { alignItems: 'center' },
  text: { lineHeight: 21 },
});
