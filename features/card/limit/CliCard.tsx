/*
 * Shows the tile for a given credit limit state. `cliCardOf` turns the state into texts and an
 * optional button, and whether there is a button decides if the tile can be pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type CliState, cliCardOf } from './cliCardData';
import { LimitPicture } from './LimitPicture';

interface CliCardProps {
  state: CliState;
  /**
   * Isn't told the state, so the caller has to know what a press means at the moment. Never called
   * for a state without a button.
   */
  onPress: () => void;
}

/**
 * Tile about the credit limit ("CLI" means credit limit increase). If the customer has an offer for a new limit, the
 * tile opens it. Otherwise, the customer can ask to be notified about the next offer.
 */
export function CliCard({ state, onPress }: CliCardProps) {
  const { title, body, button } = cliCardOf(state);
  // Built once for both variants below, so they differ only in the wrapper. The bar with the
  // button's title is plain text: the press is handled by the whole tile.
  const content = (
    <>
      <View style={styles.row}>
        <LinearGradient colors={[palette.blue, palette.deepBlue]} style={styles.tile}>
          <LimitPicture size={48} />
        </LinearGradient>
        <View style={styles.texts}>
          <VynText size="m" fontStyle="bold" textAlign="left">
            {title}
          </VynText>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.body}>
            {body}
          </VynText>
        </View>
      </View>
      {button && (
        <View style={styles.bar}>
          <VynText fontStyle="bold" color="primary">
            {button.title}
          </VynText>
        </View>
      )}
    </>
  );
  if (!button) return <View style={styles.card}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={styles.card}>
      {content}
    </Touchable>
  );
}

/**
 * The padding belongs to the row and not to the card, so it doesn't indent the divider above the
 * bar. The 48 wide picture is centred in the 84 wide tile, which leaves 18 on each side.
 */
const styles = StyleSheet.create({
  card: PANEL_STYLE,
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  tile: {
    width: 84,
    height: 84,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, justifyContent: 'center', gap: DIMENSIONS.SPACING.xs },
  body: { lineHeight: 18 },
  bar: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: THEME.divider_grey,
  },
});
