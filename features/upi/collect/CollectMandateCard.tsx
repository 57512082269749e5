/*
 * Puts one mandate request on the shared RequestCard and sends the customer's answer through the
 * payment SDK. Either button starts the same task: it remembers the pressed answer, waits for
 * payAndGetStatus and hands the result to settleAnswer together with the texts and the tell
 * callback. Errors end in the same callback, apart from two kinds that stay silent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useTask } from '../../../core/navigation/useTask';
import { isTrue } from '../../../shared/paymentSdk/sdkMessages';
import { hasLeftSdk } from '../../../shared/upi/bridge/runOnSdk';
import { payAndGetStatus } from '../../../shared/upi/payment/payAndGetStatus';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type Answer, type AnswerableProps, RequestCard } from './RequestCard';
import { settleAnswer } from './settleAnswer';

const FAILED = 'Something went wrong! Please retry or try after some time!';

/**
 * Shows a request for a mandate, which would let the sender debit the account automatically. When the customer approves
 * or declines the request, the payment SDK asks for confirmation on its own page.
 */
export function CollectMandateCard({ request, tell }: AnswerableProps) {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const { isBusy, run } = useTask();
  const name = stringAt('uiData.name', request);
  const vpa = stringAt('uiData.vpa', request);
  const amount = idAt('uiData.amount', request);

  // Both buttons share this path and differ in the action type, so 'APPROVE' is sent as
  // 'APPROVE_MANDATE' and 'DECLINE' as 'DECLINE_MANDATE'.
  const answerWith = (given: Answer) =>
    run(async () => {
      EventLogger.actionEvent({ pageName: 'UPICollectRequests', action: 'UPI_Collect_AutoPay', amount, vpa });
      // Set before the first await, so that the loading look appears on the pressed button. It
      // needs no reset, because the card reads it only while the task is busy.
      setAnswer(given);
      try {
        const result = await payAndGetStatus({
          paymentData: { ...request, paymentType: 'MANDATE_COLLECT', collectActionType: `${given}_MANDATE` },
        });
        // A function, because the outcome isn't known when the button is pressed: a customer who
        // presses Approve can still refuse on the SDK's page, and then the message must say
        // "declined".
        const done = (isDeclined: boolean) => `Autopay for ${name} ${isDeclined ? 'declined' : 'approved'}`;
        await settleAnswer(result, { updateId: request.gatewayMandateId, done, failed: FAILED, tell });
      } catch (error) {
        // Going back from the SDK's page is no failure, so the request just stays in the list
        // without a message.
        if (!hasLeftSdk(error) && !isSessionExpired(error)) tell(FAILED);
      }
    });

  return (
    <RequestCard
      request={request}
      lead="To"
      name={name}
      vpa={vpa}
      isVerified={isTrue(request.isVerifiedPayee)}
      amount={amount}
      expiry={stringAt('uiData.expiry', request) ?? ''}
      answering={isBusy ? answer : null}
      onAnswer={answerWith}
    >
      <VynText fontStyle="medium">Autopay Details</VynText>
      <View style={styles.panel}>
        {objectsAt('uiData.infoList', request)?.map((info) => (
          <InfoBar
            key={stringAt('label', info)}
            label={stringAt('label', info) ?? ''}
            value={stringAt('value', info) ?? ''}
          />
        ))}
      </View>
    </RequestCard>
  );
}

const InfoBar = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.info}>
    <VynText size="xxs" color="inactive" textAlign="left">
      {label}
    </VynText>
    <VynText fontStyle="medium" textAlign="left">
      {value}
    </VynText>
  </View>
);

/**
 * The suffix 1A is the alpha channel, 26 of 255 or about 10%, so the theme colour must be a
 * six-digit hex value. At 45% width, two info entries fit in a row.
 */
const styles = StyleSheet.create({
  panel: {
    width: '90%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: `${THEME.waitlist_blue}1A`,
  },
  info: { width: '45%' },
});
