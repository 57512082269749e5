import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BasicScreen } from '../../../ui/BasicScreen';
import { PageCover } from '../../../ui/PageCover';
import { TapShield } from '../../../ui/TapShield';
import { PayAgainDialog } from '../../payOnce/PayAgainDialog';
import { GatewayPage } from './GatewayPage';
import type { PaymentCompletionResult, PaymentFlowOptions } from './PaymentFlow';
import { usePayment } from './usePayment';
import { Waiting } from './Waiting';

export interface InAppPaymentHandle {
  initFlow: (options: PaymentFlowOptions) => Promise<void>;
  /** Returns true from the start of a payment until its result was passed to `onCompletionHandler`. */
  isRunning: () => boolean;
}

interface InAppPaymentProps {
  /** Called once for each payment that ends, even if the customer has left this page. */
  onCompletionHandler: (result: PaymentCompletionResult) => void;
  ref: Ref<InAppPaymentHandle>;
}

/**
 * Shows a payment above the page that contains this component. Render it beside the page's `Screen`, not inside it,
 * because a loading `Screen` unmounts its children:
 *
 *     <Screen …>…</Screen>
 *     <InAppPayment ref={payment} onCompletionHandler={(result) => …} />
 *
 *     await payment.current?.initFlow({ flowType: 'PAYMENT', service: 'VOUCHER', sequence: ['CHECKOUT'], … });
 */
export function InAppPayment({ onCompletionHandler, ref }: InAppPaymentProps) {
  const navigation = useNavigation();
  const { shown, text, question, ...handle } = usePayment(onCompletionHandler);
  useImperativeHandle(ref, () => handle);
  // Ignores accidental taps for a moment after the payment page has closed, because they were meant for a button on
  // that page.
  if (!shown) return <TapShield />;

  const waiting = <Waiting text={text} />;
  return (
    <PageCover>
      {shown.is === 'loader' && (
        <BasicScreen navigation={navigation} onBackPress={() => true}>
          {waiting}
        </BasicScreen>
      )}
      {shown.is === 'step' && (
        <View style={styles.fill} pointerEvents={shown.isOrdering ? 'none' : 'auto'}>
          <shown.Step
            options={shown.order}
            getNextState={shown.decide}
            onBackPress={() => {
              if (!shown.isOrdering) shown.decide();
            }}
            isOrdering={shown.isOrdering}
          />
        </View>
      )}
      {shown.is === 'page' && (
        <GatewayPage
          page={shown.order.page}
          gateway={shown.order.gateway}
          loader={waiting}
          onEnd={shown.end}
        />
      )}
      <PayAgainDialog question={question} />
    </PageCover>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
