/*
 * Draws placeholder rows while a list loads. The loader type selects the row component, which is
 * repeated with a separator after each row. Screen readers get a single busy status called
 * "Loading" for the whole block.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { createEmptyArray } from '../../core/helpers/createEmptyArray';
import { ItemSeparator } from '../ItemSeparator';
import {
  TransactionLoader,
  UPIBanksLoader,
  VorEdovEarnedListLoader,
  VorEdovPurchasedListLoader,
  VoucherLoader,
} from './loaderRows';

export const loaderTypes = Object.freeze({
  VYNSTORE_VOUCHER: 'VYNSTORE_VOUCHER',
  UPI_BANK_LIST: 'UPI_BANK_LIST',
  VOREDOV_EARNED_LIST: 'VOREDOV_EARNED_LIST',
  VOREDOV_PURCHASED_LIST: 'VOREDOV_PURCHASED_LIST',
  TRANSACTION_LIST: 'TRANSACTION_LIST',
});
export type LoaderType = keyof typeof loaderTypes;

/**
 * Needs an entry for each key of `loaderTypes`, because `ListLoader` looks up the row by that key.
 */
const rows = {
  VYNSTORE_VOUCHER: VoucherLoader,
  UPI_BANK_LIST: UPIBanksLoader,
  VOREDOV_EARNED_LIST: VorEdovEarnedListLoader,
  VOREDOV_PURCHASED_LIST: VorEdovPurchasedListLoader,
  TRANSACTION_LIST: TransactionLoader,
};

interface ListLoaderProps {
  /**
   * The last row has a separator too. With the defaults, rows that use the height take 4 × (125 +
   * 20) = 580 points.
   */
  noOfLoader?: number;
  separatorHeight?: number;
  /** Height of each row. Some types of rows ignore this height. */
  loaderHeight?: number;
  loaderType?: LoaderType;
}

export const ListLoader = memo(function ListLoader({
  noOfLoader = 4,
  separatorHeight = 20,
  loaderHeight = 125,
  loaderType = loaderTypes.VYNSTORE_VOUCHER,
}: ListLoaderProps) {
  // The type may be wrong at runtime. `Object.hasOwn` also rejects inherited names such as
  // "toString", which a plain lookup would find. For an unknown type, only the separators are
  // drawn.
  const Row = Object.hasOwn(rows, loaderType) ? rows[loaderType] : null;
  return (
    <View role="status" aria-busy aria-label="Loading">
      {createEmptyArray(noOfLoader).map((index) => (
        <View key={index}>
          {Row && <Row height={loaderHeight} />}
          <ItemSeparator height={separatorHeight} />
        </View>
      ))}
    </View>
  );
});
