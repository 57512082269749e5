/*
 * Puts a gift card in a row of fixed height, so that a list can work with `TICKET_ROW` instead of
 * measuring its rows.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { aspectRatio, VoucherTicket } from '../../../shared/store/giftCards/VoucherTicket';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';

const GAP = 20;

/** Height of a gift card in a list, including the gap below. */
export const TICKET_ROW = (SCREEN_WIDTH * 0.85) / aspectRatio + GAP;

/**
 * `memo` skips rendering only while `item` and `onPress` stay the same objects, so the parent
 * should pass a stable callback.
 */
export const TicketRow = memo(function TicketRow(props: {
  item: StoreItem;
  onPress: (item: StoreItem) => void;
}) {
  return (
    <View style={styles.row}>
      <VoucherTicket {...props} />
    </View>
  );
});

const styles = StyleSheet.create({ row: { height: TICKET_ROW } });
