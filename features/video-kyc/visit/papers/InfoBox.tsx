/*
 * Shows one of two notes, depending on whether the applicant lives at the address on the chosen
 * document. If so, a reminder to show the original is enough; if not, a card names the further
 * proof of address that is needed.
 */
import { StyleSheet, View } from 'react-native';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE } from '../../../../ui/theme/THEME';
import { Strong, VynText } from '../../../../ui/VynText';

/** Lists the documents that the applicant has to show to the agent. */
export function InfoBox({ livesThere }: { livesThere: boolean }) {
  // `PkycDocumentSelection` saves `rentalAgreement` as the opposite of `livesThere`, so the card
  // below has to appear in exactly the case in which that flag is true.
  if (livesThere)
    return (
      <VynText textAlign="left">
        Note: You will be required to show <Strong>original document</Strong> to the Agent.
      </VynText>
    );
  return (
    <View style={styles.card}>
      <RoundIcon name="receipt" size={52} />
      <View style={styles.texts}>
        <VynText size="s" fontStyle="bold" textAlign="left">
          Mandatory documents to keep handy
        </VynText>
        <VynText textAlign="left">
          You will be required to submit{' '}
          <Strong>Rental Agreement or Latest Utility Bill (last 2 months)</Strong> as proof of current
          residential address.
        </VynText>
      </View>
    </View>
  );
}

/**
 * `PANEL_STYLE` is spread first, so that the values after it take precedence.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
