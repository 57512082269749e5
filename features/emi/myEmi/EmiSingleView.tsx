/*
 * Draws one EMI as a tile with its merchant, status, amount and a progress bar; the label and the
 * bar share the colour derived from the status. Pressing the tile records an analytics event and
 * then opens `EmiDetails` with the whole EMI. Navigation goes through `NavigationService` and not
 * a prop, so the EMI is all a tile needs from the list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { analytics } from '../../../platform/analytics';
import { type Emi, postedShare } from '../../../shared/emi/Emi';
import { EmiProgress } from '../../../shared/emi/EmiProgress';
import { EMI_STATUS_LABELS, statusColour } from '../../../shared/emi/emiStatus';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { cutName } from '../cutName';

/**
 * `memo` compares the EMI by reference, so tiles are not drawn again when the page merely opens a
 * drawer. An EMI changed in place would therefore not show its new values; it has to be replaced
 * by a new object.
 */
export const EmiSingleView = memo(function EmiSingleView({ singleEmiData }: { singleEmiData: Emi }) {
  const { status, instalmentAmount, metadata, postedInstalments, totalInstalments } = singleEmiData;
  const color = statusColour(status);
  // The event gets only a few fields of the EMI, with `loanReferenceNumStr` sent as
  // `loanReferenceNumber`.
  const open = () => {
    const { loanReferenceNumStr: loanReferenceNumber, tenure, tenureUnit } = singleEmiData;
    const details = { instalmentAmount, loanReferenceNumber, tenure, tenureUnit };
    analytics.event('Action_EMIDBEmiDetails', details);
    new NavigationService().navigate('EmiDetails', { singleEmiData });
  };
  // A status without a label leaves its line empty. With 3 of 12 instalments posted, the tile says
  // "3 of 12 EMIs billed".
  return (
    <Touchable onPress={open} style={styles.tile}>
      <View style={styles.row}>
        <CategoryIcon
          isSquare
          imageSizeType="big"
          category={metadata.category}
          merchantLogo={metadata.merchantLogo}
        />
        <View style={styles.texts}>
          <VynText size="s" fontStyle="semiBold" textAlign="left" numberOfLines={1}>
            {cutName(metadata.merchantName)}
          </VynText>
          <VynText size="xxs" fontStyle="semiBold" color={color} textAlign="left">
            {EMI_STATUS_LABELS[status] ?? ''}
          </VynText>
        </View>
        <View style={styles.amount}>
          <MoneyComp amount={instalmentAmount} size="s" />
          <VynText size="xxs" color={THEME.text_gray}>
            {`${postedInstalments} of ${totalInstalments} EMIs billed`}
          </VynText>
        </View>
      </View>
      <EmiProgress share={postedShare(singleEmiData)} color={color} />
    </Touchable>
  );
});

/**
 * `texts` takes the width that the icon and the amount leave over, so a long name is cut off and
 * doesn't push the amount out of the tile.
 */
const styles = StyleSheet.create({
  tile: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  amount: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xs },
});
