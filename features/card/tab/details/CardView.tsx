import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../../core/helpers/useOnForeground';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { toast } from '../../../../platform/toast';
import type { CardDetails } from '../../../../shared/card/details/CardDetails';
import { useCardMaterial } from '../../../../shared/card/face/cardMaterial';
import { QuorvelFront } from '../../../../shared/card/face/QuorvelFront';
import { mayCopyCardNumber } from '../../../../shared/home/copyCardDetail';
import { useCallStateStore } from '../../../../shared/launch/guards/useCallStateStore';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { CardBack } from '../../face/CardBack';
import { CardKey } from './CardKey';
import { CardStatusOverlay } from './CardStatusOverlay';
import { copyCardNumber } from './copyCardNumber';
import { FlipCard } from './FlipCard';
import { TapHint } from './TapHint';
import { useCardSecrets } from './useCardSecrets';
import { useHindrance } from './useHindrance';

export interface CardRequest {
  /** True if the card number should be copied when the tab opens. */
  copies: boolean;
  /** True if the card details should be shown when the tab opens. */
  shows: boolean;
  onDone: () => void;
}

interface CardViewProps {
  card: CardDetails;
  /** Actions that a link or an app shortcut has requested. */
  request: CardRequest;
}

/**
 * Maximum time that the app can be in the background before it hides the card details, in milliseconds. Customers
 * usually need less time to type the details on a store's page.
 */
const HIDES_AFTER_MS = 60_000;

const inLines = (number: string) => number.replace(/(.{4})(?=.)/g, '$1\n');

/**
 * Shows the card, which the customer can flip, and buttons below it. The card details are hidden until the customer
 * presses "Show details".
 */
export function CardView({ card, request }: CardViewProps) {
  const navigation = useNavigation();
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  const isOnCall = useCallStateStore((state) => state.isVisible);
  const ownMaterial = useCardMaterial();
  const material = card.virtual ? 'PLASTIC' : ownMaterial;
  const [isFlipped, setIsFlipped] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  const secrets = useCardSecrets(card);
  const hindrance = useHindrance(card);
  const isReadable = isRevealed && !isOnCall;

  const hide = () => {
    setIsFlipped(false);
    setIsRevealed(false);
  };
  useFocusEffect(() => hide);
  useOnForeground((awayMs) => {
    if (awayMs >= HIDES_AFTER_MS) hide();
  });

  const turns = useRef(0);
  const turn = async (toBack: boolean) => {
    turns.current += 1;
    const own = turns.current;
    setIsFlipped(toBack);
    if (!toBack) return setIsRevealed(false);
    // Shows the front of the card again if the card details couldn't be loaded.
    if (!(await secrets.getAll()) && own === turns.current) turn(false);
  };

  const reveal = () => {
    if (isOnCall) {
      toast.show('End your call to view card. This is a security precaution.', 'long');
      return;
    }
    setIsRevealed(true);
    turn(true);
  };

  /**
   * Copies the card number for the app shortcut "Copy Card Number". The number must be loaded first, because the tab
   * has just opened.
   */
  const copyForShortcut = async () => {
    if (!mayCopyCardNumber()) return;
    const number = await secrets.getNumber();
    if (!number || !navigation.isFocused()) return;
    if (/^\d+$/.test(number)) copyCardNumber(number, card.getExpiryDateStr());
    else toast.show('Service Unavailable', 'long');
  };

  useEffect(() => {
    if (!request.copies && !request.shows) return;
    request.onDone();
    if (request.copies) copyForShortcut();
    if (request.shows && !isFlipped) reveal();
  });

  const copy = () => {
    analytics.event('Action_CopyCardNumber');
    amplitudeLogEvent(amplitudeEvents.COPY_CARD, { screenName: 'Dashboard' });
    if (mayCopyCardNumber()) copyCardNumber(secrets.number, secrets.expiry);
  };

  const navigateToCopyCards = () => {
    EventLogger.actionEvent({
      action: 'Action_ViewAllControls',
      pageName: 'DashboardMyQuorvel',
      position: 'Card_details',
    });
    navigation.navigate('CardControlsNavigator', {
      screen: 'MyControls',
      params: { returnScreen: 'PrimaryControls' },
    });
  };

  const listed = (card.cardNumber ?? '').replace(/[\d*](?=.{4})/g, 'X');
  return (
    <View style={styles.section}>
      {/*
       * Without `collapsable={false}`, React Native would remove this view on iPhones. Parts of the card would then
       * disappear behind the page's background while the card turns.
       */}
      <View collapsable={false} style={styles.card}>
        <FlipCard
          isFlipped={isFlipped}
          front={
            <>
              <QuorvelFront
                firstName={firstName}
                lastName={lastName}
                network={card.network}
                material={material}
                borderRadius={DIMENSIONS.BORDER_RADIUS_2}
              />
              {card.virtual && <VirtualBadge />}
              {hindrance ? <CardStatusOverlay {...hindrance} /> : <TapHint />}
            </>
          }
          back={
            <CardBack
              network={card.network}
              number={inLines(isReadable && secrets.number ? secrets.number : listed)}
              expiry={(isReadable && secrets.expiry) || 'XX/XX'}
              cvv={(isReadable && secrets.cvv) || 'XXX'}
              isLoading={secrets.isLoading}
              material={material}
              borderRadius={DIMENSIONS.BORDER_RADIUS_2}
            />
          }
        />
        <Touchable
          label={isFlipped ? 'Show the front of the card' : 'Show the back of the card'}
          onPress={() => turn(!isFlipped)}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.keys}>
        <CardKey
          icon={isReadable ? 'visibility-off' : 'visibility'}
          text={isReadable ? 'Hide details' : 'Show details'}
          onPress={() => (isReadable ? setIsRevealed(false) : reveal())}
        />
        <CardKey icon="content-copy" text="Copy card number" disabled={!secrets.number} onPress={copy} />
        <CardKey icon="tune" text="Controls" onPress={navigateToCopyCards} />
      </View>
    </View>
  );
}

const VirtualBadge = () => (
  <View style={styles.badge}>
    <VynText size="xxxs" fontStyle="bold" color="white">
      Virtual card
    </VynText>
  </View>
);

const height = Math.max(SCREEN_HEIGHT * 0.4, 280);
const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  card: { height, aspectRatio: 0.64 },
  keys: { flexDirection: 'row', alignSelf: 'stretch', paddingHorizontal: DIMENSIONS.SPACING.r },
  badge: {
    position: 'absolute',
    top: '62%',
    left: '9%',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: '#FFFFFF2E',
  },
});
