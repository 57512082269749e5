import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { type FontSize, fontSizeObj, VynText } from '../../../ui/VynText';
import type { CardTransaction } from '../CardTransaction';
import { Forex } from './Forex';

/** Returns true if a foreign merchant has charged the card in rupees (dynamic currency conversion, DCC). */
export const isDcc = ({ forex, additionalTransactionDetails }: CardTransaction) =>
  !!forex && additionalTransactionDetails?.dcc === true;

interface ForexIdentifierProps {
  transaction?: CardTransaction;
  size?: FontSize;
  /** Removes the space above the label. The name is misleading: rows in a list set this prop too. */
  inDetailView?: boolean;
}

/** Label "FOREX" or "DCC" for a transaction abroad. The label "DCC" is a button that opens an explanation. */
export function ForexIdentifier({
  transaction = {},
  size = 'xxxs',
  inDetailView = false,
}: ForexIdentifierProps) {
  if (!transaction.forex) return null;
  const style = [styles.chip, !inDetailView && styles.inList];
  const explains = isDcc(transaction);
  const word = (
    <VynText size={size} fontStyle="semiBold" color={THEME.text_blue}>
      {explains ? 'DCC' : 'FOREX'}
    </VynText>
  );
  if (!explains) return <View style={style}>{word}</View>;

  const explain = () => {
    new Forex().eventSubscriber.emitEvent('open');
    EventLogger.actionEvent({
      action: 'DCCTabClicked',
      pageName: new NavigationService().currentRouteName,
    });
  };
  return (
    <Touchable
      label="What are DCC transactions?"
      onPress={explain}
      hitSlop={hitSlopFor(fontSizeObj[size] + 8)}
      style={style}
    >
      {word}
      <Icon name="info" size={fontSizeObj[size]} color={THEME.text_blue} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 100,
    backgroundColor: THEME.bg_light_blue,
  },
  inList: { marginTop: DIMENSIONS.SPACING.s },
});
