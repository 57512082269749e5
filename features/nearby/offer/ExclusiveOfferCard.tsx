/*
 * Turns the result of `useStoreOffers` into a card and keeps no state of its own. While there is
 * neither a state nor a failure, a placeholder stands in for the description. After that, the card
 * shows the description or a fallback sentence. The remaining parts depend on single flags, and a
 * notice takes precedence over the hint about paying at the counter.
 */
import { StyleSheet, View } from 'react-native';
import { exclusiveOfferState } from '../../../shared/nearby/exclusiveOfferState';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TimeLeft } from './TimeLeft';
import type { useStoreOffers } from './useStoreOffers';

/**
 * Derived from the return type of the hook, so a changed field there shows up here as a type
 * error. The fallback text depends on two fields: with a `state` but no `description`, the card
 * says that there is no special offer; with `hasFailed` and no `state`, it says that loading
 * failed. If a state is already known, a later failure doesn't replace the text. The heading is
 * left out only for `NO_OFFER_PRESENT`, so it is also there during loading.
 */
type ExclusiveOfferCardProps = Pick<
  ReturnType<typeof useStoreOffers>,
  'state' | 'isActive' | 'description' | 'notice' | 'canActivate' | 'hasFailed'
>;

/** Shows a store's exclusive offer, which can only be activated in the store. */
export const ExclusiveOfferCard = ({
  state,
  isActive,
  description,
  notice,
  canActivate,
  hasFailed,
}: ExclusiveOfferCardProps) => (
  <View style={styles.card}>
    {state !== 'NO_OFFER_PRESENT' && (
      <View style={styles.row}>
        <RoundIcon name="redeem" size={44} color={palette.green} backgroundColor={palette.greenTint} />
        <VynText
          size="xxs"
          fontStyle="semiBold"
          color={THEME.state_success}
          textAlign="left"
          style={styles.fill}
        >
          Special offer at this store
        </VynText>
      </View>
    )}
    {state || hasFailed ? (
      <VynText size="m" fontStyle="bold" textAlign="left" style={styles.text}>
        {description ??
          (state ? 'This store has no special offer for you right now.' : 'We couldn’t load this offer.')}
      </VynText>
    ) : (
      <Skeleton style={styles.loading} />
    )}
    {state === exclusiveOfferState.FAR_FROM_STORE && <PreciseLocationNote textAlign="left" />}
    {notice && (
      <AnnouncedText size="xxs" color={THEME.text_warn} textAlign="left">
        {notice}
      </AnnouncedText>
    )}
    {isActive && <TimeLeft />}
    {canActivate && !notice && (
      <InfoContainer mainStyle={styles.note}>
        <VynText size="xxs" textAlign="left">
          Activate this offer when you are at the cash counter. Then pay with your Quorvel card before the
          offer ends.
        </VynText>
      </InfoContainer>
    )}
  </View>
);

/**
 * `PANEL_STYLE` is spread last, so its values win over those above it if both set the same
 * property. `fill` gives the heading the width that the icon leaves, so that long text wraps
 * inside the card.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  fill: { flex: 1 },
  text: { lineHeight: 23 },
  loading: { height: 44, borderRadius: 12 },
  note: { width: '100%' },
});
