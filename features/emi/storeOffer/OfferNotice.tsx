/*
 * Shows a message in a coloured box and, if the caller passes `openHistory`, a sentence below it
 * with a link.
 */
import { StyleSheet, View } from 'react-native';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OfferNoticeProps {
  /**
   * Takes up at most three lines; longer text is cut off.
   */
  text: string;
  /** Opens the list of offers that the customer has already used. Undefined hides the link. */
  openHistory?: () => void;
}

/**
 * The link is a text nested in the sentence, so it wraps with the words around it. The strings in
 * braces keep the spaces beside the link, which JSX would otherwise trim at the line breaks.
 */
export const OfferNotice = ({ text, openHistory }: OfferNoticeProps) => (
  <View style={styles.column}>
    <View style={styles.box}>
      <VynText size="s" fontStyle="semiBold" color="white" numberOfLines={3}>
        {text}
      </VynText>
    </View>
    {openHistory && (
      <InfoContainer>
        <VynText size="xxs" textAlign="left">
          {'Check '}
          <VynText
            size="xxs"
            color={THEME.bg_button}
            underline
            accessibilityRole="link"
            onPress={openHistory}
          >
            Activity History
          </VynText>
          {' to see your offer usage status.'}
        </VynText>
      </InfoContainer>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.sm },
  box: {
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.color_repayment,
  },
});
