/*
 * Collects the customer's choices for AutoPay and starts the mandate setup. The options and
 * defaults come from `autoPayOptions`, and the customer's own picks are laid over them to form
 * `choice`. On each focus, the page looks for a running mandate, and Confirm stays in its loading
 * state until the first such check has found none or has failed. Confirm then calls `register`,
 * either directly or through the UPI limit warning. The result leads to a status page, a toast or
 * both, depending on the outcome and on whether this page still has the focus.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import {
  AutoPayMethodConfig,
  paymentMethodConfig,
} from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import type { DebitType, MandateChoice } from '../../../shared/repayment/autoPay/Mandate';
import { findRunningMandate } from '../../../shared/repayment/autoPay/openAutoPay';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ButtonsSelector } from '../../../ui/forms/ButtonsSelector';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { RadioCard } from '../RadioCard';
import { autoPayOptions } from './autoPayOptions';
import { LimitWarningModal } from './LimitWarningModal';
import { type Registration, registerMandate } from './registerMandate';

/**
 * The `Record` type makes the compiler demand texts for each `DebitType`, so a new type can't be
 * offered without them.
 */
const debitTypeTexts: Readonly<Record<DebitType, { title: string; subTitle: string }>> = {
  TAD: { title: 'Total Amount Due', subTitle: 'Auto-Pay pays your full bill' },
  MAD: { title: 'Minimum Amount Due', subTitle: 'You’ll pay interest on the rest of the bill' },
};

/**
 * Toast texts for each outcome of the setup. Those for "refused" and "cancelled" are shown
 * wherever the customer is, while the other three appear only if this page has lost the focus,
 * because a page of their own normally shows these outcomes.
 */
const endTexts: Readonly<Record<Registration, string>> = {
  registered: 'Auto-Pay is set up',
  submitted:
    'Your Auto-Pay request is with your bank. Please pay your bill yourself until Auto-Pay is active.',
  open: 'We’re checking with your bank if Auto-Pay is set up.',
  refused: 'Your bank did not approve Auto-Pay. Please try again.',
  cancelled: 'Auto-Pay was not set up',
};

/**
 * Only 1 takes the singular: 1 gives "1 day", while 0 gives "0 days" and 3 gives "3 days".
 */
const dayText = (day: number) => `${day} ${day === 1 ? 'day' : 'days'}`;

/** Lets the customer choose the payment method, amount and day for AutoPay, and sets AutoPay up. */
export default function ConfirmAutoDebitDetails() {
  const navigation = useNavigation();
  const { data: options, hasFailed } = autoPayOptions.useData();
  // The button shows its loading state while the payment SDK is in some stage, so that a setup
  // already under way isn't started again.
  const isBusy = usePaymentSdk((state) => state.stage !== null);
  // Holds only what the customer has picked. Fields that are absent here keep following the
  // defaults in `options`.
  const [chosen, setChosen] = useState<Partial<MandateChoice>>({});
  const [isWarning, setIsWarning] = useState(false);
  // Turns true once and stays true, so a later check on refocus runs in the background without
  // blocking the button again.
  const [isChecked, setIsChecked] = useState(false);
  // Checks for an existing mandate, because push notifications also open this page for customers who already have
  // AutoPay. A second mandate would pay each bill again.
  const checkMandate = async () => {
    // A failed check counts as no mandate. Otherwise, customers couldn't set up AutoPay at all
    // while the status request fails.
    const page = await findRunningMandate().catch(() => undefined);
    // If a mandate is found on the first check, `isChecked` stays false, so Confirm can't be used
    // before the other page replaces this one. Without focus, nothing is replaced, because that
    // would disturb the page the customer has opened; the check runs again on the next focus.
    if (!page) setIsChecked(true);
    else if (navigation.isFocused()) navigation.replace(page);
  };
  useFocusEffect(() => {
    checkMandate();
    autoPayOptions.fetchIfNeeded();
    return () => {
      // Closes the warning about the UPI limit. Otherwise its countdown would continue the AutoPay setup while another
      // page is open.
      setIsWarning(false);
      usePaymentSdk.getState().leave();
    };
  });

  // The spread comes last so that picks override defaults: with a default day of 3 and `chosen` as
  // `{ debitDay: 1 }`, the day is 1, while method and amount keep their defaults. Until the
  // options are loaded, `choice` is undefined and the footer has no button.
  const choice = options && {
    method: options.methods[0],
    debitType: options.debitType,
    debitDay: options.debitDay,
    ...chosen,
  };
  // Runs from Confirm or from the warning sheet. If there is no choice or `registerMandate`
  // returns nothing, it ends without a toast or a page change.
  const register = async () => {
    const registration = choice && (await registerMandate(choice));
    if (!registration) return;
    // After a refusal or cancellation, the customer stays on this page with their choices intact
    // and can press Confirm again.
    const hasPage = registration !== 'refused' && registration !== 'cancelled';
    // Shows the result of the AutoPay setup in a toast if there is no page for the result, or if the customer has
    // opened another page meanwhile.
    if (!hasPage || !navigation.isFocused()) toast.show(endTexts[registration], 'long');
    if (!hasPage) return;
    // If the customer is elsewhere, they get the toast now, and the result page replaces this one
    // only when it has the focus. `SETUP_DONE` tells `AutoPayStatus` that a setup has just
    // finished, so it can show the request as submitted even if the backend doesn't return the
    // mandate yet.
    navigation.whenFocused(() => {
      if (registration === 'open') navigation.replace('AutoPayInProgress');
      else navigation.replace('AutoPayStatus', { dataStatus: 'SETUP_DONE' });
    });
  };
  const confirm = () => {
    // Only UPI needs the credit limit check. With another method, `register` starts at once. With
    // the warning, `register` runs later, as the sheet's `onPressCTA`.
    const isAboveUpi = choice?.method === 'UPI' && !AutoPayMethodConfig.isCreditLimitLessThanLac();
    if (isAboveUpi) setIsWarning(true);
    else register();
  };

  return (
    <RepaymentPage
      title="Auto-Pay"
      footer={
        choice !== undefined && (
          <VynButton
            type={isBusy || !isChecked ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            text="Confirm"
            onPress={confirm}
          />
        )
      }
    >
      <QueryContent
        what="your Auto-Pay options"
        hasFailed={hasFailed}
        onRetry={autoPayOptions.fetchIfNeeded}
        placeholder={<Skeleton style={styles.loading} />}
      >
        {options && choice && (
          <View style={styles.choices}>
            <SectionTitle title="How do you want to pay?" />
            {options.methods.map((method) => (
              <RadioCard
                key={method}
                {...paymentMethodConfig[method]}
                isChosen={method === choice.method}
                onPress={() => setChosen({ ...chosen, method })}
              />
            ))}
            <SectionTitle title="How much should Auto-Pay pay each month?" />
            {options.debitTypes.map((debitType) => (
              <RadioCard
                key={debitType}
                {...debitTypeTexts[debitType]}
                isChosen={debitType === choice.debitType}
                onPress={() => setChosen({ ...chosen, debitType })}
              />
            ))}
            <SectionTitle title="How many days after the due date should Auto-Pay pay your bill?" />
            <ButtonsSelector
              options={options.debitDays}
              selectedValue={choice.debitDay}
              nameOf={dayText}
              onSelectValue={(debitDay) => setChosen({ ...chosen, debitDay })}
            />
          </View>
        )}
      </QueryContent>
      <LimitWarningModal show={isWarning} setShow={setIsWarning} onPressCTA={register} />
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  choices: { gap: DIMENSIONS.SPACING.r },
  loading: { height: 360, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
