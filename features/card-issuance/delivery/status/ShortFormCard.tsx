/*
 * Turns the result of `useCardStatus` into a card with texts and the buttons that fit the state.
 * The parent spreads the status into the props, and the flags `isInHand`, `isReturned` and
 * `canTrack` decide which buttons appear.
 */
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { outlined, VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ContactUs } from '../ContactUs';
import { DeliveryCard } from '../DeliveryCard';
import type { CardStatus } from './useCardStatus';

const pageName = 'CardDeliveryStatus';

interface ShortFormCardProps extends CardStatus {
  /**
   * If this is null, 0 or an empty string, the line with the number is left out.
   */
  awbNumber: string | number | null;
  /** True if `NewTrackCard` can track this card. */
  canTrack: boolean;
}

/** Shows the delivery status in a short form, with buttons to track or activate the card. */
export function ShortFormCard(props: ShortFormCardProps) {
  const { title, subTitle, isInHand, isReturned, awbNumber, canTrack } = props;
  const navigation = useNavigation();
  // Returns a press handler, so calling it while rendering logs nothing and doesn't navigate. Both
  // tracking buttons pass "Track", so the logs don't show which of them was pressed.
  const go = (action: string, route: 'NewTrackCard' | 'ActivateQuorvelInfo') => () => {
    EventLogger.actionEvent({ pageName, action });
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { screen_name: pageName, action_name: action });
    navigation.navigate(route);
  };
  // A returned card gets one main action: the delivery options if it can be tracked, otherwise
  // `ContactUs`. For other cards, "Track" is a small button beside the texts. "Activate Now"
  // appears as long as the card is neither in hand nor returned, even before dispatch, because the
  // reported status can lag behind the actual delivery.
  return (
    <DeliveryCard>
      <View style={styles.row}>
        <View style={styles.texts}>
          <VynText size="m" textAlign="left" numberOfLines={2} accessibilityRole="header">
            Your Quorvel is{' '}
            <VynText size="m" fontStyle="bold">
              {title}
            </VynText>
          </VynText>
          <VynText textAlign="left" color={THEME.text_body_main}>
            {subTitle}
          </VynText>
          {!!awbNumber && (
            <VynText size="xxs" textAlign="left">
              AWB No.{' '}
              <VynText size="xxs" fontStyle="bold">
                {String(awbNumber)}
              </VynText>
            </VynText>
          )}
        </View>
        {canTrack && !isReturned && (
          <VynButton
            text="Track"
            {...outlined}
            width="auto"
            height={36}
            onPress={go('Track', 'NewTrackCard')}
          />
        )}
      </View>
      {isReturned &&
        (canTrack ? (
          <VynButton
            text="See delivery options"
            type={VynButtonTypes.ACTIVE}
            width="100%"
            onPress={go('Track', 'NewTrackCard')}
          />
        ) : (
          <ContactUs isMain />
        ))}
      {!isInHand && !isReturned && (
        <>
          <VynText size="xxs" color={THEME.text_gray}>
            Already received your Quorvel?
          </VynText>
          <VynButton
            text="Activate Now"
            type={VynButtonTypes.ACTIVE}
            width="100%"
            onPress={go('Activate Now', 'ActivateQuorvelInfo')}
          />
        </>
      )}
    </DeliveryCard>
  );
}

/**
 * The texts take the width that the "Track" button leaves, or the whole row without it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
