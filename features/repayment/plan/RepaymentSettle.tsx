import { useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import {
  getLattestSttleSummry,
  useSettlementSummryStore,
} from '../../../shared/repayment/getLattestSttleSummry';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { ListError } from '../../../ui/placeholders/ListError';
import { Reading } from '../../../ui/placeholders/Reading';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { CARD } from '../../../ui/theme/THEME';
import { SettlementMonths } from './SettlementMonths';
import { instalmentsOf, settlementDues } from './settlementSchedule';

/** A plan that runs, month by month, and the way to pay what it asks for. */
export default function RepaymentSettle() {
  const navigation = useNavigation();
  const summary = useSettlementSummryStore((state) => state.settlementSummryStoreData);
  const [state, setState] = useState<'loading' | 'read' | 'failed'>('loading');
  const load = async () => {
    setState('loading');
    const { isError } = await getLattestSttleSummry();
    setState(isError ? 'failed' : 'read');
  };
  useFocusEffect(() => void load());

  const instalments = instalmentsOf(summary);
  const { next, rest } = settlementDues(instalments);
  const pay = () => {
    // The company knows which plan runs; an offer that was looked at before is none.
    RepaymentOfferState.type = null;
    navigation.navigate('OverdueConfirmAmount', {
      flowType: 'SETTLEMENT',
      expectedRemainingAmount: next,
      payableRemainingAmount: rest,
    });
  };
  return (
    <RepaymentPage
      title="Your settlement"
      // What is known from before may have been paid since.
      foot={state === 'read' && next > 0 && <VynButton text={`Pay ${getMoney(next)}`} onPress={pay} />}
    >
      <Reading
        what="your settlement"
        hasFailed={state === 'failed'}
        onRetry={load}
        placeholder={<Skeleton style={{ height: 360, borderRadius: CARD.borderRadius }} />}
      >
        {instalments.length > 0 && <SettlementMonths instalments={instalments} />}
        {instalments.length === 0 && state === 'read' && (
          <ListError header="No plan runs at the moment." description="" />
        )}
      </Reading>
    </RepaymentPage>
  );
}
