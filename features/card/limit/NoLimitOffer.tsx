/*
 * Tells the customer that there is no credit limit offer to take, either because none exists or
 * because loading failed. One flag, `hasFailed`, switches the picture, heading, text and button
 * together, so a failed request is never presented as a missing offer.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { EmptyListIllustration } from '../../../ui/placeholders/EmptyListIllustration';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NoLimitOfferProps {
  /** True if the offer couldn't be loaded. The customer may still have an offer then. */
  hasFailed: boolean;
  /**
   * Can only be called after a failure, because the button isn't rendered otherwise.
   */
  onRetry: () => void;
}

/**
 * In `useIncreaseLimit`, a 404 leaves `hasFailed` false, but a 503 or an error without a status,
 * which counts as 500, sets it to true.
 */
export const NoLimitOffer = ({ hasFailed, onRetry }: NoLimitOfferProps) => (
  <View style={styles.column}>
    {hasFailed ? <ErrorIllustration width={220} /> : <EmptyListIllustration size={180} />}
    <VynText size="l" fontStyle="bold" accessibilityRole="header">
      {hasFailed ? 'We couldn’t load your credit limit offer' : 'No credit limit offer right now'}
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      {hasFailed
        ? 'Please try again in a moment.'
        : 'We’ll tell you when a new credit limit is available for your card.'}
    </VynText>
    {hasFailed && <VynButton text="Try again" type={VynButtonTypes.ACTIVE} onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
  text: { width: '88%', marginBottom: DIMENSIONS.SPACING.s, lineHeight: 21 },
});
