/*
 * Shows how the payment of a bill or recharge went: mark, title, time, notes and, for some orders,
 * the BBPS mark. `billStateOf` supplies the tone and texts, and each part is left out on its own
 * if its data is missing.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BBPSMark } from '../../bills/BBPSLogo';
import type { Order } from '../Order';
import { stateByStage } from '../orderStates';
import { billStateOf } from './orderSummary';

export function RechargeTransactionStatus({ order, subCategory }: { order: Order; subCategory?: string }) {
  const { createdAt, billHistoryDetails } = order;
  // The order's own `subCategory` wins; the prop only fills the gap. It decides whether the title
  // may use the recharge wording.
  const { tone, title, paragraphs } = billStateOf(order, billHistoryDetails?.subCategory ?? subCategory);
  // An "open" tone passes null to the mark, "good" passes true, and any other tone false.
  // `createdAt` is compared with undefined because 0 is a valid time.
  return (
    <View style={styles.column}>
      {title && (
        <>
          <StatusMark isGood={tone === 'open' ? null : tone === 'good'} size={48} />
          <AnnouncedText size="s" fontStyle="bold" accessibilityRole="header">
            {title}
          </AnnouncedText>
        </>
      )}
      {createdAt !== undefined && (
        <VynText size="xxs" fontStyle="semiBold" color={THEME.text_gray}>
          {getFormattedDate({ date: createdAt, format: 'MMM DD, YYYY hh:mm A' })}
        </VynText>
      )}
      {paragraphs.length > 0 && (
        <InfoNoteContainer text={paragraphs.join(' ')} style={{ containerWidth: '100%' }} />
      )}
      {stateByStage(order) === 'ORDER_SUCCESS' && billHistoryDetails?.category === 'BBPS' && <BBPSMark />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'stretch', gap: DIMENSIONS.SPACING.s },
});
