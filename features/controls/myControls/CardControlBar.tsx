/*
 * Draws the panel of one card: its logo, its lock state, the masked number and a link to the
 * card's own controls. The lock hook turns the card into a text, a colour, a switch value and a
 * question. The switch changes nothing by itself: it hands the question to the controls' store,
 * whose sheets are mounted by the page around the panel, and its position follows the value from
 * the hook.
 */
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { CardDetails } from '../../../shared/card/details/CardDetails';
import { networkNames } from '../../../shared/controls/questionTexts';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import { useCardLock } from './useCardLock';

export function CardControlBar({ card }: { card: CardDetails }) {
  const navigation = useNavigation();
  // Selects a single function, so other changes in the store don't redraw the panel through this
  // subscription.
  const ask = useCardControls((state) => state.ask);
  // Without a question the panel shows the text alone, since a switch would have nothing to ask.
  const { isOn, text, color, question } = useCardLock(card);
  const { network } = card;

  // Passes the network and not the card, so the next page has to find the card by its network. The
  // same value goes into the logged event, which tells apart the links of several cards.
  const openControls = () => {
    EventLogger.actionEvent({ pageName: 'QuorvelControls', action: 'MoreControlClick', network });
    navigation.navigate('TransactionControls', { network });
  };

  // Both labels name the network. A customer with several cards sees one panel for each, and a
  // screen reader would otherwise read out identical switches and links.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.logo}>{card.getLogo({ sizeOfSvg: 20 })}</View>
        <View style={styles.lock}>
          <VynText size="xxs" fontStyle="semiBold" color={color} textAlign="right">
            {text}
          </VynText>
          {question && (
            <VynSwitch label={`${networkNames[network]} card`} value={isOn} onToggle={() => ask(question)} />
          )}
        </View>
      </View>
      <VynText size="m" fontStyle="semiBold" textAlign="left" style={styles.number}>
        {getMaskedNumber(card.cardNumber, { mask: 'XXXX ' })}
      </VynText>
      <Touchable
        label={`All Controls of your ${networkNames[network]} card`}
        onPress={openControls}
        style={styles.more}
      >
        <VynText fontStyle="bold">All Controls</VynText>
        <View style={styles.arrow}>
          <Icon name="chevron-right" size={18} color={THEME.waitlist_blue} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The panel style is spread last, so its values win over a width or overflow set before it. Hidden
 * overflow cuts the tinted link row to the edge of the panel, and a radius of 14 on a box of 28 by
 * 28 makes the arrow's background a circle.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    overflow: 'hidden',
    ...PANEL_STYLE,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingTop: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 82,
    height: 34,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  lock: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  number: { paddingHorizontal: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.r, letterSpacing: 1 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_blue_tint,
  },
  arrow: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
  },
});
