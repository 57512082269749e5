/*
 * Shows where a physical card is, based on the card's state and the courier's answer. The card
 * state decides first: a card that isn't on its way gets a fixed note and no request, while the
 * others load `whereabouts` once the page is mounted. `QueryContent` then shows a failure with a
 * retry or passes the answer to `Courier`, which picks the note, status, tracking details and
 * address to show. The shared session data must be filled before the page is mounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { GLOBAL_DATA, useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ActivateCardPrompt } from './ActivateCardPrompt';
import { AddressBox } from './AddressBox';
import { ContactUs } from './ContactUs';
import { RETURNED } from './courierStatus';
import { DeliveryCard } from './DeliveryCard';
import { DeliveryPage } from './DeliveryPage';
import { getDeliveryPartner } from './getDeliveryPartner';
import { isOnItsWay, type Whereabouts, whereabouts } from './whereabouts';

const notOnItsWay = (cardState: string) =>
  cardState === 'CLOSED'
    ? 'This card is closed, so we won’t deliver it.'
    : 'We’re making your card. You can track it here once the courier picks it up.';

/** Older page that tracks a physical card, for cards that `NewTrackCard` doesn't support. */
export default function TrackCard() {
  // Read once on mount, so a later change in `GLOBAL_DATA` doesn't switch an open page between the
  // note and the tracking view. A missing state becomes an empty string, which `notOnItsWay` would
  // treat like a card in the making.
  const [cardState] = useState(() => GLOBAL_DATA.cardState[0] ?? '');
  const isUnderWay = isOnItsWay(cardState);
  const { data: shown, hasFailed } = whereabouts.useData();
  // The strict comparison keeps the card face hidden while the remote value is undefined.
  const showPlastic = GLOBAL_DATA.bankCode === 'FED' && remoteConfigValues.trackCardPlastic === true;

  useFocusEffect(() => analytics.event('Page_TrackCard'));

  // Catches the rejection here, so the effect and the retry button can both call it without
  // handling errors. The toast reports the error once, and `hasFailed` keeps the failure visible
  // on the page.
  const load = () => whereabouts.refetch().catch((error) => showStandardErrorToast(error));
  useEffect(() => {
    // The braces matter: an effect that returned the promise of `load` would give React something
    // other than a cleanup function.
    if (isUnderWay) load();
  }, [isUnderWay]);

  // The page counts as loading only until the first answer or failure. A reload with data already
  // present therefore keeps the old content on screen.
  return (
    <DeliveryPage
      title="Track your card"
      isLoading={isUnderWay && !shown && !hasFailed}
      footer={isUnderWay && shown?.status?.code === RETURNED && <ContactUs isMain />}
    >
      {showPlastic && (
        <View style={styles.face}>
          <QuorvelFront
            firstName={GLOBAL_DATA.embosserNameLine1}
            lastName={GLOBAL_DATA.embosserNameLine2}
            material="PLASTIC"
          />
        </View>
      )}
      {!isUnderWay && <Note text={notOnItsWay(cardState)} />}
      {isUnderWay && (
        <QueryContent
          what="your card’s delivery status"
          hasFailed={hasFailed}
          onRetry={load}
          placeholder={null}
        >
          {shown && <Courier {...shown} />}
        </QueryContent>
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

/**
 * A card that is no longer virtual has been activated, so promising a delivery would be wrong.
 */
const waitText = (isVirtual: boolean) =>
  isVirtual
    ? 'We’ll send your card soon. You can track it here once the courier picks it up.'
    : 'You have already received and activated your card.';

function Courier({ status, latestStatus, deliveryAddress }: Whereabouts) {
  // Only an explicit false means that the card is activated. A missing value counts as virtual, so
  // the customer still sees the address and, where it applies, the activation prompt.
  const isVirtual = useSession((data) => data.virtual[0]) !== false;
  const partner = getDeliveryPartner();
  // The waiting note needs both values to be missing: with a `latestStatus` but no `status`, the
  // courier's own words appear in the box below instead. The activation prompt also appears in
  // transit, because `code` is undefined then and so differs from `RETURNED`. The status texts
  // serve as React keys, so they must differ from each other.
  return (
    <>
      {!status && latestStatus === undefined && <Note text={waitText(isVirtual)} />}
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
      <ActivateCardPrompt isVisible={isVirtual && status !== undefined && status.code !== RETURNED} />
      {(partner || latestStatus || GLOBAL_DATA.awbNumber) && (
        <DeliveryCard>
          {latestStatus && (
            <VynText textAlign="left">{`Latest update from the courier: ${latestStatus}`}</VynText>
          )}
          {partner && <VynText textAlign="left">{partner}</VynText>}
          {!!GLOBAL_DATA.awbNumber && (
            <VynText textAlign="left" selectable>{`AWB Number: ${GLOBAL_DATA.awbNumber}`}</VynText>
          )}
        </DeliveryCard>
      )}
      {(isVirtual || status) && <AddressBox title="Your delivery address" lines={deliveryAddress} />}
    </>
  );
}

const styles = StyleSheet.create({
  face: { height: SCREEN_HEIGHT * 0.32, alignItems: 'center' },
  status: { alignItems: 'center' },
  text: { lineHeight: 21 },
});
