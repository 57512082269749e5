/*
 * Renders the refund part of a transaction: a row for a settled transfer, and a card for the
 * refund with the amount that can still go to a bank account. The two parts depend on separate
 * props, so one, both or neither can appear. The only state is whether the details sheet is open.
 * Starting a transfer is left to the parent through `onTransfer`. The details sheet reads the same
 * refund object as the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Button } from '../../../ui/buttons/Button';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { Tag } from '../../../ui/Tag';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Refund, RefundTransfer } from '../details/transactionRequests';

interface RefundViewProps {
  /**
   * Null and undefined both hide the card together with its details sheet.
   */
  refund?: Refund | null;
  transfer?: RefundTransfer;
  /** True while the customer's bank accounts are loading. */
  isLoading: boolean;
  onTransfer: () => void;
}

/** Shows the status of a refund. If a part of the refund is left, the customer can transfer it to a bank account. */
export function RefundView({ refund, transfer, isLoading, onTransfer }: RefundViewProps) {
  // The card stays in place while the sheet is open, so this state belongs to the parent of both
  // and not to the sheet.
  const [showsDetails, setShowsDetails] = useState(false);
  const close = () => setShowsDetails(false);
  return (
    <>
      {transfer && <TransactionRefundStatusView {...transfer} />}
      {refund && (
        <View style={styles.card}>
          <VynText fontStyle="bold" textAlign="left">
            {refund.title ?? 'Refund'}
          </VynText>
          {refund.eligible && refund.transferAmount ? (
            <>
              <View style={styles.line}>
                <VynText size="xs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
                  Amount you can transfer to your bank account
                </VynText>
                <MoneyComp amount={refund.transferAmount} size="xs" />
              </View>
              <VynButton
                type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
                text="Transfer to bank"
                width="100%"
                onPress={onTransfer}
              />
            </>
          ) : (
            <VynText size="xs" color={THEME.text_body_main} textAlign="left">
              You can’t transfer any more money from this refund to your bank account.
            </VynText>
          )}
          <UnderlineButton text="See refund details" fontSize="xxs" onPress={() => setShowsDetails(true)} />
          <RefundDetailsModal refund={refund} isVisible={showsDetails} closeModal={close} />
        </View>
      )}
    </>
  );
}

const TransactionRefundStatusView = ({ utr, date }: RefundTransfer) => {
  const day = date && getFormattedDate({ date });
  // `filter(Boolean)` drops a missing part, so the row never gets a blank line. With a UTR but no
  // date, the text is the bank reference line alone, without a line break.
  const text = [utr && `Bank reference number (UTR): ${utr}`, day].filter(Boolean).join('\n');
  return (
    <ActionRow
      icon="account-balance"
      title="Refund settled"
      text={text}
      tone="green"
      end={<Tag text="Successful" />}
    />
  );
};

/**
 * Pairs of a refund field and its label, in display order. `as const` keeps the field names as
 * literal types, which `refund[name]` needs. The details sheet draws the entry at index 0 in
 * semi-bold, so a new order also moves the emphasis.
 */
const labels = [
  ['transferAmount', 'Transferable Amount'],
  ['unAdjustedAmount', 'Unadjusted'],
  ['billedAdjustedAmount', 'Adjusted against bill'],
  ['currentAdjustedAmount', 'Adjusted against outstanding'],
] as const;

interface RefundDetailsModalProps {
  refund: Refund;
  isVisible: boolean;
  closeModal: () => void;
}

/**
 * Rows for missing or zero amounts are left out. `Boolean()` matters here: a bare `0 && …` would
 * give React Native the number 0 to render outside a text element, which is an error.
 */
const RefundDetailsModal = ({ refund, isVisible, closeModal }: RefundDetailsModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label="Refund details">
    <DrawerMarker />
    <View style={styles.sheet}>
      {labels.map(
        ([name, label], index) =>
          Boolean(refund[name]) && (
            <View key={name} style={styles.line}>
              <VynText fontStyle={index === 0 ? 'semiBold' : 'normal'} textAlign="left" style={styles.text}>
                {label}
              </VynText>
              <MoneyComp amount={refund[name]} size="xs" />
            </View>
          ),
      )}
      <DashedLine />
      <Button text="ok" width={SCREEN_WIDTH / 5} shadow={false} onPress={closeModal} />
    </View>
  </Drawer>
);

/**
 * `PANEL_STYLE` is spread last in `card`, so it wins over `gap` and `padding` if it sets them too.
 */
const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1 },
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
});
