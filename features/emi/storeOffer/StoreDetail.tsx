/*
 * Turns the details of a store offer into labelled rows inside a collapsible block. The table
 * `rows` gives each known field its label and a function that draws its value, while the data
 * decides which rows appear and in which order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsibleBlock } from '../../../shared/rewards/storeOffer/CollapsibleBlock';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import type { Amount } from '../../../ui/money/moneyParts';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface Details {
  maxCashback?: Amount;
  /** Tenure in months. */
  tenure?: number | string;
}

interface StoreDetailProps {
  title: string;
  data?: Details;
  isOpen?: boolean;
}

/**
 * The `-?` makes an entry compulsory for each field of `Details`, so a new field without a row
 * doesn't compile. A tenure of 6 is drawn as "6 months".
 */
const rows: { [Name in keyof Details]-?: [label: string, draw: (value: Details[Name]) => ReactNode] } = {
  maxCashback: ['Max Cashback', (amount) => <MoneyComp amount={amount} size="xs" fontStyle="normal" />],
  tenure: ['Eligible Tenure', (months) => <VynText>{`${months} months`}</VynText>],
};

/** Shows the details of a store offer. Fields that have no label in `rows` are left out. */
export const StoreDetail = ({ title, data = {}, isOpen }: StoreDetailProps) => (
  <CollapsibleBlock title={title} isOpen={isOpen}>
    {Object.entries(data).map(([name, value]) => {
      // Without this check, destructuring the missing entry below would throw.
      if (!Object.hasOwn(rows, name)) return null;
      // The cast is needed because TypeScript can't link a name from `Object.entries` to the type
      // of its value.
      const [label, draw] = rows[name as keyof Details] as [string, (value: unknown) => ReactNode];
      return (
        <View key={name} style={styles.row}>
          <VynText textAlign="left">{label}</VynText>
          {draw(value)}
        </View>
      );
    })}
  </CollapsibleBlock>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.s },
});
