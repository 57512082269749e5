import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BBPSMark } from '../../bills/BBPSLogo';
import { transactionStates } from '../../bills/transactionStates';
import type { Order } from '../Order';

/** What became of the money of a bill or a recharge. */
export function RechargeTransactionStatus({ order, subCategory }: { order: Order; subCategory?: string }) {
  const { stage, status, createdAt, billHistoryDetails } = order;
  const state = transactionStates(billHistoryDetails?.subCategory ?? subCategory)[`${stage}_${status}`];
  return (
    <View style={styles.column}>
      {state && (
        <>
          <StatusMark isGood={state.tone === 'open' ? null : state.tone === 'good'} size={48} />
          <VynText size="s" fontStyle="bold" accessibilityRole="header" accessibilityLiveRegion="polite">
            {state.description}
          </VynText>
        </>
      )}
      {createdAt !== undefined && (
        <VynText size="xxs" fontStyle="semiBold" color={THEME.text_gray}>
          {getFormattedDate({ date: createdAt, format: 'MMM DD, YYYY hh:mm A' })}
        </VynText>
      )}
      {state?.noteDescription && (
        <InfoNoteContainer text={state.noteDescription} style={{ containerWidth: '100%' }} />
      )}
      {state?.tone === 'good' && stage === 'PURCHASED' && billHistoryDetails?.category === 'BBPS' && (
        <BBPSMark />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'stretch', gap: DIMENSIONS.SPACING.s },
});
