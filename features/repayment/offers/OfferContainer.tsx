/*
 * Draws one repayment offer as a card that can be expanded. Fixed texts and the icon come from
 * `offerData`, the costs from the `repaymentOffers` query, and the customer's earlier consent from
 * `RepaymentOfferState`. The card combines these three by `kind` and leaves both expanding and
 * accepting the offer to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { useObserved } from '../../../core/records/observable';
import { type RepaymentOfferKind, RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { billedOutstanding } from '../lateBill';
import { TextLines } from '../TextLines';
import { AmountText } from './AmountText';
import { offerData } from './offerData';

/**
 * The parent owns the expanded state. The card just reports presses, so `isExpanded` has to change
 * in response to `onToggle`.
 */
interface OfferContainerProps {
  kind: RepaymentOfferKind;
  isExpanded: boolean;
  onToggle: () => void;
  /**
   * Called by the button in the details, which isn't rendered while the card is collapsed.
   */
  onAvail: () => void;
}

/**
 * Shown for `MULTISHOT_REPAYMENT_PLAN` and no other kind.
 */
const benefits = ['Exclusive Waiver', '0 processing fees', '0% interest charges'];

/** Shows an offer for an overdue bill: its name and, when expanded, its costs. */
export function OfferContainer({ kind, isExpanded, onToggle, onAvail }: OfferContainerProps) {
  // The icon and title are visible even when the card is collapsed. The rest describes the
  // details.
  const { icon, title, ...look } = offerData[kind];
  const stage = useObserved(() => RepaymentOfferState.latestStagestate);
  // Undefined until the offers have loaded, or if there is no offer of this kind.
  const offer = repaymentOffers.useData(({ data }) => data?.offers[kind]);
  // The `tile` functions have to accept an undefined offer, because this also runs before the data
  // is there. An amount of 0 hides the tile, while 28800 would show it.
  const tile = look.tile(offer);
  // False if there is no stage, so the details can read `stage.amount` once this is true.
  const isAgreed = stage?.offer === kind;
  // Plans get the list of benefits, a different consent sentence and, once agreed, the monthly
  // amount and tenure.
  const isPlan = kind === 'MULTISHOT_REPAYMENT_PLAN';
  // The tenure is passed to `AmountText` as a string, because a number would be drawn as money. A
  // term of 6 becomes "6 ".
  return (
    <View style={styles.card}>
      <Touchable onPress={onToggle} state={{ expanded: isExpanded }} style={styles.head}>
        <RoundIcon name={icon} />
        <VynText fontStyle="bold" textAlign="left" style={styles.title}>
          {title}
        </VynText>
        <Icon name={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} color={THEME.text_gray} />
      </Touchable>
      {isExpanded && (
        <View style={styles.details}>
          {look.intro && <TextLines lines={[look.intro]} />}
          {look.descriptionPoints && <TextLines lines={look.descriptionPoints} />}
          {isPlan && (
            <View style={styles.benefits}>
              <TextLines lines={benefits} />
            </View>
          )}
          {isAgreed && (
            <TextLines
              lines={[
                isPlan
                  ? 'You have given consent for this offer as stated below.'
                  : 'You have given consent for this offer ',
              ]}
            />
          )}
          {isAgreed && isPlan && stage.amount !== undefined && (
            <View style={styles.row}>
              <AmountText text="Monthly Payable Amount" amt={stage.amount} />
              <AmountText text="Tenure" amt={`${stage.term} `} />
            </View>
          )}
          {look.note && (
            <View style={styles.note}>
              <VynText size="xxs" fontStyle="bold" textAlign="left">
                Please Note:
              </VynText>
              <TextLines lines={[look.note]} />
            </View>
          )}
          <View style={styles.row}>
            {look.showsOutstanding && <AmountText text="Total outstanding" amt={billedOutstanding()} />}
            {tile && tile.amount > 0 && (
              <AmountText text={tile.text} amt={tile.amount} textColor={THEME.waitlist_blue} />
            )}
          </View>
          <VynButton type={VynButtonTypes.ACTIVE} text={look.btnText} width="100%" onPress={onAvail} />
        </View>
      )}
    </View>
  );
}

/**
 * `title` takes the free width of the header, which pushes the arrow to the edge.
 */
const styles = StyleSheet.create({
  card: PANEL_STYLE,
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  title: { flex: 1 },
  details: {
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
  benefits: {
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.bgBorderYellow,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_yellow_details,
  },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  note: { gap: DIMENSIONS.SPACING.xxs },
});
