/*
 * Builds the gallery section for the ways an amount of money can be shown: as a component in its
 * sizes and forms, with awkward amounts, with an animated change, and as plain strings inside a
 * text.
 */
import { useState } from 'react';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { convertToMoneyFormat } from '../../../ui/money/convertToMoneyFormat';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp, type MoneySize } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Column, Row } from '../Row';
import type { Section } from '../Section';

/**
 * Lists the named sizes; the specimen adds the number 48 after them, because MoneyComp takes a
 * numeric size as well.
 */
const sizes: MoneySize[] = ['smallest', 'xxxs', 'xxs', 'xs', 's', 'm', 'r', 'l', 'xl', 'xxl', 'xxxl', 't36'];
/**
 * Mixes ordinary amounts with a numeric string, null, a word and NaN, to show how MoneyComp treats
 * them. String(amount) is the React key, so adding the number 250000 would clash with the string
 * '250000'.
 */
const amounts = [0, -1234.5, 99.99, '250000', 1234567.5, 123456789012, null, 'not known', Number.NaN];

function Counting() {
  // Each press replaces this with a random amount from 0 to 500,000. Rounding before dividing by
  // 100 keeps at most two decimals: a random value of 0.12345678 gives 6172839, and so 61728.39.
  const [amount, setAmount] = useState(184250.75);
  return (
    <Column>
      <Row>
        <MoneyComp animated size="xxxl" amount={amount} />
      </Row>
      <UnderlineButton
        text="Another amount"
        onPress={() => setAmount(Math.round(Math.random() * 5e7) / 100)}
      />
    </Column>
  );
}

export const money: Section = {
  title: 'Money',
  specimens: [
    [
      'Sizes',
      () => (
        <Row>
          {sizes.map((size) => (
            <MoneyComp key={size} size={size} amount={1250.5} />
          ))}
          <MoneyComp size={48} amount={1250.5} />
        </Row>
      ),
    ],
    [
      'Amounts',
      () => (
        <Row>
          {amounts.map((amount) => (
            <MoneyComp key={String(amount)} size="l" amount={amount} />
          ))}
        </Row>
      ),
    ],
    [
      'Forms',
      () => (
        <Row>
          <MoneyComp amount={1499.9} hideSuperScript />
          <MoneyComp amount={1499.9} hideCurrencySymbol />
          <MoneyComp amount={1499.9} textOnly />
          <MoneyComp
            amount={1499.9}
            strikeThrough
            hideSuperScript
            fontStyle="normal"
            textColor={THEME.text_gray}
          />
          <MoneyComp amount={1499.9} textColor={THEME.state_success} />
        </Row>
      ),
    ],
    ['Counting up', Counting],
    [
      'In texts',
      () => (
        <Column>
          <VynText>{getMoney(-1234.5)}</VynText>
          <VynText>{getMoney(250000, true)}</VynText>
          <VynText>{convertToMoneyFormat({ amount: -1234.5 })}</VynText>
        </Column>
      ),
    ],
  ],
};
