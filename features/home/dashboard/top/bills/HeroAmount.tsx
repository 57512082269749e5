import { StyleSheet, View } from 'react-native';
import { getMoney } from '../../../../../ui/getMoney';
import { type Amount, moneyParts, readAmount } from '../../../../../ui/moneyParts';
import { VynText } from '../../../../../ui/VynText';

/** The one amount of a card, its paise half as high. Long ones are smaller, so that every digit shows. */
export function HeroAmount({ amount, color }: { amount: Amount; color?: string }) {
  const value = readAmount(amount);
  // What can't be read must not look like nothing to pay.
  const { minus, whole, paise } = Number.isFinite(value) ? moneyParts(value) : UNKNOWN;
  const fontSize = whole.length > 9 ? 28 : 36;
  return (
    <View accessible accessibilityLabel={getMoney(value)} style={styles.row}>
      <VynText fontStyle="bold" color={color} style={{ fontSize, lineHeight: fontSize * 1.25 }}>
        {`₹ ${minus}${whole}`}
      </VynText>
      <VynText fontStyle="bold" color={color} style={{ fontSize: fontSize / 2, lineHeight: fontSize * 0.9 }}>
        {paise && `.${paise}`}
      </VynText>
    </View>
  );
}

const UNKNOWN = { minus: '', whole: '–', paise: '' };
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start' } });
