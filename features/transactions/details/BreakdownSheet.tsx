/*
 * Shows the breakdown of one transaction in a modal sheet: the names on top, then one block for
 * each amount entry, then the bonus points. `BreakdownSheet` takes all data from `details` and
 * keeps no state, so the parent decides when it is visible and must react to `closeModal`, which
 * both the button and the modal layer call. `Entry` draws the lines of an amount and leaves the
 * number itself to `Figure`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BonusPoints } from '../../../shared/transactions/points/BonusPoints';
import { bonusPointsTypes } from '../../../shared/transactions/points/bonusPointsTypes';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { moneyParts } from '../../../ui/money/moneyParts';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, PANEL_STYLE, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { namesOf } from './namesOf';
import type { AmountEntry, TransactionDetails } from './transactionRequests';

/**
 * The sheet never hides itself. It stays open until the parent passes `isVisible` as false in
 * response to `closeModal`.
 */
interface BreakdownSheetProps {
  details: TransactionDetails;
  isVisible: boolean;
  closeModal: () => void;
}

/** Sheet with the sender and the recipient of the money, and the parts of the amount, such as fees and taxes. */
export function BreakdownSheet({ details, isVisible, closeModal }: BreakdownSheetProps) {
  // Details may come without a transaction. The empty object lets `namesOf` and `BonusPoints`
  // receive an object in that case too.
  const { transaction = {}, entries } = details;
  // `from` is always shown, but `to` may be undefined, and then its line is left out.
  const { from, to } = namesOf(transaction);
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={closeModal}
      swipe="down"
      propagateSwipe
      label="Transaction details"
      backdropColor={`${THEME.bg_black}CC`}
      style={styles.middle}
    >
      <View style={styles.panel}>
        <DrawerMarker />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Name label="From:" name={from} />
          {to !== undefined && <Name label="To:" name={to} />}
          <DashedLine />
          {entries.map((entry, index) => (
            <Entry key={entry.id} entry={entry} isFirst={index === 0} />
          ))}
          <DashedLine />
          <BonusPoints transaction={transaction} from={bonusPointsTypes.ListView} />
        </ScrollView>
        <VynButton type={VynButtonTypes.ACTIVE} text="Got It" width={130} onPress={closeModal} />
      </View>
    </ModalLayer>
  );
}

/**
 * The name takes the width that the label leaves and is aligned to the right edge, so long names
 * wrap instead of pushing the label away.
 */
const Name = ({ label, name }: { label: string; name: string }) => (
  <View style={styles.line}>
    <VynText size="xs" color={THEME.text_body_main}>
      {label}
    </VynText>
    <VynText size="xs" fontStyle="semiBold" textAlign="right" style={styles.name}>
      {name}
    </VynText>
  </View>
);

/**
 * Draws one part of the amount, with an optional second line of small print below it. `isFirst`
 * depends on the position in `entries`, so the order of that list decides which entry is bold.
 */
function Entry({ entry, isFirst }: { entry: AmountEntry; isFirst: boolean }) {
  // A missing amount is shown as a dash after the currency, whereas 0 is shown as a number.
  // `subTextR` appears only together with `subTextL`, because it is nested in the line of the
  // latter.
  const { displayText, currency, amount, subTextL, subTextR } = entry;
  const fontStyle = isFirst ? 'bold' : 'normal';
  return (
    <View style={styles.entry}>
      <View style={styles.line}>
        <VynText size="xs" fontStyle={fontStyle} textAlign="left" style={styles.text}>
          {displayText}
        </VynText>
        <VynText size="xs" fontStyle={fontStyle}>
          {`${currency} `}
          {amount === undefined ? '–' : <Figure amount={amount} />}
        </VynText>
      </View>
      {subTextL && (
        <View style={styles.line}>
          <VynText size="xxxs" fontStyle="bold" color={THEME.text_blue} style={styles.tag}>
            {subTextL}
          </VynText>
          {subTextR && (
            <VynText size="xxxs" fontStyle="bold" color={THEME.text_blue}>
              {subTextR}
            </VynText>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Returns a fragment, so that the number continues the text of the surrounding `VynText` and takes
 * over its font weight.
 */
function Figure({ amount }: { amount: number }) {
  // The parts are joined again with the paise in a smaller size. For example, a minus of "-", a
  // whole of "1,250" and paise of "50" read as "-1,250.50".
  const { minus, whole, paise } = moneyParts(amount);
  return (
    <>
      {minus + whole}
      <VynText size="xxxs">{`.${paise}`}</VynText>
    </>
  );
}

/**
 * The sheet is as tall as its content up to 80% of the screen, for example 640 on a screen with a
 * height of 800. `flexGrow: 0` keeps the scroll area from stretching beyond short content, and
 * with long content the area shrinks and scrolls, so that the button below stays visible.
 * `PANEL_STYLE` comes last in `panel` and wins where it sets the same keys.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  panel: {
    width: SCREEN_WIDTH * 0.92,
    maxHeight: SCREEN_HEIGHT * 0.8,
    paddingVertical: DIMENSIONS.SPACING.r,
    gap: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  scroll: { flexGrow: 0 },
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  entry: { gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.r },
  // Without `minWidth`, a long name without spaces would be wider than the sheet.
  name: { flex: 1, minWidth: 0 },
  text: { flex: 1 },
  tag: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_0_5,
    backgroundColor: THEME.bg_light_blue,
  },
});
