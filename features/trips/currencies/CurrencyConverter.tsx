/*
 * Shows two currencies in a card, one row for the amount to convert and one for the result. The
 * currency pair decides the direction, the amount lives here as text, and both feed the conversion
 * hook, whose result or error fills the lower part of the card. A press on the amount opens a
 * modal that edits the same text.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Icon } from '../../../ui/icons/Icon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import type { Trip } from '../trip/Trip';
import { ConvertedAmount } from './ConvertedAmount';
import { CurrencyButton } from './CurrencyButton';
import { type Currency, isForeign } from './countries';
import { InputModal } from './InputModal';
import { SwitchButton } from './SwitchButton';
import { useConversion } from './useConversion';
import { useCurrencyPair } from './useCurrencyPair';
import { worthText } from './worthText';

type Route = Pick<Trip, 'destination' | 'destinationCurrencyCode'>;

/**
 * Builds the currency from the trip, with the destination's name and flag. For example, the code
 * JPY with the destination Japan and country code JP gives the name "Japan" and the flag code
 * "jp". Without a destination name, the currency code serves as the name. The result is undefined
 * if `isForeign` rejects the code.
 */
const currencyOf = ({ destination, destinationCurrencyCode: code }: Route): Currency | undefined =>
  isForeign(code)
    ? { code, name: destination?.name ?? code, flagCode: destination?.code?.toLowerCase() }
    : undefined;

/**
 * Converts between rupees and the currency of the trip's destination. Without a trip, the other currency is the US
 * dollar.
 */
export function CurrencyConverter({ trip }: { trip?: Route }) {
  // A trip whose currency isn't foreign passes undefined, exactly like a missing trip, so both
  // cases start with the same pair.
  const pair = useCurrencyPair(trip && currencyOf(trip));
  const { base, result } = pair;
  // Kept as text because the modal edits it and the conversion hook takes it as it is. Only the
  // display turns it into a number, so an empty text would appear as zero.
  const [amount, setAmount] = useState('1000');
  const [isTyping, setIsTyping] = useState(false);
  // The codes come from the current sides, so a switch or a newly chosen currency changes the
  // request without further code here. Only the converted amount gets `heardIn`, so screen readers
  // announce the result and not the amount that the customer has just entered.
  const { conversion, error, retry } = useConversion({ amount, from: base.code, to: result.code });
  return (
    <View style={styles.section}>
      <SectionTitle title="Currency converter" />
      <View style={styles.card}>
        <Row currency={base} onChange={pair.changeBase}>
          <Touchable
            label={`Amount, ${worthText(Number(amount))} ${base.code}`}
            onPress={() => setIsTyping(true)}
            style={styles.amount}
          >
            <Icon name="edit" size={14} color={THEME.text_gray} />
            <ConvertedAmount size="s" amount={Number(amount)} />
          </Touchable>
        </Row>
        <SwitchButton onPress={pair.switchSides} />
        <Row currency={result} onChange={pair.changeResult}>
          <View style={styles.amount}>
            <ConvertedAmount size="s" amount={conversion?.converted} heardIn={result.code} />
          </View>
        </Row>
        {error && (
          <View style={styles.failed}>
            <AnnouncedText size="xxs" color="error">
              {error}
            </AnnouncedText>
            {retry && <UnderlineButton text="Retry" fontStyle="bold" onPress={retry} />}
          </View>
        )}
      </View>
      <InputModal
        showInputModal={isTyping}
        setShowInputModal={setIsTyping}
        label={`Amount in ${base.code}`}
        inputData={amount}
        setInputData={setAmount}
      />
    </View>
  );
}

interface RowProps {
  currency: Currency;
  onChange?: () => void;
  children: ReactNode;
}

/**
 * If `onChange` is undefined, the currency button turns into a plain label and that side can't be
 * changed.
 */
const Row = ({ currency, onChange, children }: RowProps) => (
  <View style={styles.row}>
    <CurrencyButton currency={currency} onPress={onChange} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    padding: DIMENSIONS.SPACING.sm,
    ...PANEL_STYLE,
  },
  row: {
    flexDirection: 'row',
    // Long amounts wrap to the line below the currency.
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.s,
    borderRadius: 14,
    backgroundColor: THEME.bg_grey_bottom,
  },
  amount: {
    flexGrow: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.s,
  },
  failed: { alignItems: 'center', gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.sm },
});
