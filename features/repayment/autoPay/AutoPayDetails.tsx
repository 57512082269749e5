/*
 * Shows the customer's mandate and carries out changes to it. `AutoPayDetails` loads the status
 * and the last bill, and chooses between the mandate, a redirect to the setup, and a loading or
 * error page. `MandatePage` opens a sheet by setting `mode`, and confirming the sheet runs the
 * request through `task`. After a confirmed change the page closes or the setup opens; otherwise
 * the status is loaded again. The statuses are compared in lower case throughout.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { lastBillWithOutstanding } from '../../../shared/cardBill/lastBill';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { getTheDate } from '../../../shared/repayment/autoPay/getTheDate';
import type { Mandate, MandateEntry } from '../../../shared/repayment/autoPay/Mandate';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { callBot } from '../../../shared/support/callBot';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AutoPayIllustration } from './AutoPayIllustration';
import { MandateSheet } from './MandateSheet';
import { deactivate, pauseOrResume } from './mandateChanges';
import { mandateLook } from './mandateLook';
import { mandateQuestions } from './mandateQuestions';
import { mandateTitle } from './mandateTitle';

const pageName = 'AutoPayDetails';
const title = 'Auto-Pay';

/** Shows the account that AutoPay debits. The customer can pause, resume or deactivate AutoPay. */
export default function AutoPayDetails() {
  const { data: entries, isLoading, hasFailed } = autoPayStatus.useData();
  // Belongs to this component and not to `MandatePage`, which disappears as soon as the reloaded
  // status has no mandate. The busy state must outlast that for the redirect check below.
  const task = useTask();
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    autoPayStatus.fetchIfNeeded();
    // The bill isn't needed to show the mandate. It goes into the text about the next payment,
    // which `getTheDate` derives.
    lastBillWithOutstanding.fetchIfNeeded();
  });
  // Uses the first entry and ignores others. The result is undefined before the first load, for an
  // empty list and for an entry without a mandate.
  const entry = entries?.[0];
  const mandate = entry?.cardholderRepaymentMandate;
  // Comes before the checks for loading and failure, so a mandate that is already loaded stays
  // visible while it is refreshed, or if the refresh fails.
  if (mandate) return <MandatePage entry={entry} mandate={mandate} task={task} />;
  // Opens the setup page if there is no mandate, for example after a deep link. Doesn't do this while `task` is busy:
  // if the customer has just deactivated AutoPay, `task` opens the next page.
  if (entries && !isLoading && !hasFailed && !task.isBusy) return <Redirect to="AutoPay" />;
  // Whatever isn't a failure counts as loading here. This includes the time when the mandate is
  // already gone but `task` hasn't opened the next page yet.
  return (
    <RepaymentPage
      title={title}
      isLoading={!hasFailed}
      isError={hasFailed}
      errorConfig={{ onRetryPress: autoPayStatus.fetchIfNeeded }}
    />
  );
}

/**
 * `mandate` is the one inside `entry`, passed separately because the caller has already ruled out
 * that it is missing. The whole entry is still needed for `getTheDate`.
 */
interface MandatePageProps {
  entry: MandateEntry;
  mandate: Mandate;
  /** Runs the requests that pause, resume or deactivate the mandate. */
  task: ReturnType<typeof useTask>;
}

/**
 * Derives the main button and the sheet from the mandate's status. Nothing changes at the backend
 * until the customer confirms the sheet.
 */
function MandatePage({ entry, mandate, task: { isBusy, run } }: MandatePageProps) {
  const navigation = useNavigation();
  const bill = lastBillWithOutstanding.useData(({ data }) => data?.billedSummary);
  // Null while no sheet is open. Otherwise it holds 'deactivate' or the `mainMode` at the time of
  // the press, so a status that is reloaded meanwhile doesn't change the question being asked.
  const [mode, setMode] = useState<string | null>(null);
  const status = mandate.status.toLowerCase();
  const isPaused = status === 'paused' || status === 'pause';
  // Selects the question for the main button. 'PAUSED' becomes 'paused' and then 'resume', whereas
  // 'ACTIVE' simply becomes 'active'.
  const mainMode = isPaused ? 'resume' : status;
  const due = getTheDate(entry, bill);

  const act = () => {
    // An expired mandate can't be changed here, so the customer goes straight to the setup without
    // a sheet.
    if (status === 'expired') {
      EventLogger.actionEvent({ pageName, action: 'action_ReactivateAutoPay' });
      navigation.navigate('AutoPay');
      return;
    }
    if (status === 'expiring') EventLogger.actionEvent({ pageName, action: 'action_RenewAutoPay' });
    setMode(mainMode);
  };
  // Sends the change that `mode` stands for. The inner function returns a closing step to `run`
  // only if the change is confirmed and the page is still in focus.
  const confirm = () =>
    run(async () => {
      // Renewing an expiring mandate also counts as ending it: the old mandate is deactivated
      // first, and the setup opens afterwards. In the other order, two mandates could exist at
      // once.
      const isEnding = mode === 'deactivate' || mode === 'expiring';
      // 'active' leads to 'PAUSE', and other modes such as 'resume' lead to 'ACTIVE'. The value
      // isn't used if the mandate is ending.
      const next = mode === 'active' ? 'PAUSE' : 'ACTIVE';
      if (!isEnding) EventLogger.actionEvent({ pageName, action: 'button_tapped', status: next });
      const isMade = await (isEnding ? deactivate(mandate) : pauseOrResume(mandate, next));
      // Closes the sheet whether or not the change was made. The `mode` in this function keeps its
      // old value, so the checks below still know what was confirmed.
      setMode(null);
      // Shows no result if the customer has opened another page. They see the mandate's current status when they
      // return.
      if (!navigation.isFocused()) return;
      // Without a confirmed change, the page claims no success. It loads the status again to show
      // what the backend has recorded.
      if (!isMade) return void autoPayStatus.fetchIfNeeded();
      // Replaces this page, so that going back from the setup doesn't return to the mandate that
      // has just ended.
      if (mode === 'expiring') return () => navigation.replace('AutoPay');
      return () => {
        toast.show(isEnding ? 'Auto-Pay deactivated successfully' : 'Autopay status updated', 'long');
        navigation.goBack();
      };
    });

  // A status without an entry in `mandateQuestions` gets no main button, but can still be
  // deactivated unless it is 'expired'. The IFSC appears only for mandates without a `vpa`. An
  // inactive mandate shows it without its label, and leaves out the maximum amount.
  return (
    <RepaymentPage
      title={title}
      onHelp={() => callBot(navigation, { calledFrom: 'default' })}
      footer={
        <>
          {Object.hasOwn(mandateQuestions, mainMode) && (
            <VynButton text={mandateQuestions[mainMode].button} onPress={act} />
          )}
          {status !== 'expired' && (
            <UnderlineButton text="Deactivate Auto-Pay" color="error" onPress={() => setMode('deactivate')} />
          )}
        </>
      }
    >
      <View style={styles.card}>
        <AutoPayIllustration status={status} />
        <StatusPill status={status} endDate={mandate.end_date} />
        <View style={[styles.account, isPaused && styles.paused]}>
          <VynText size="m" fontStyle="bold">
            {mandateTitle(mandate)}
          </VynText>
          {!mandate.vpa && mandate.ifsc && (
            <VynText size="xxs" color={THEME.text_gray}>
              {`${status === 'inactive' ? '' : 'IFSC Code: '}${mandate.ifsc.toUpperCase()}`}
            </VynText>
          )}
          {status !== 'inactive' && mandate.max_amount !== undefined && (
            <VynText
              size="xxs"
              color={THEME.text_body_main}
            >{`Max Limit ${getMoney(mandate.max_amount)}`}</VynText>
          )}
        </View>
        {due.text !== '' && (
          <VynText size="xs" color={due.color} style={styles.due}>
            {due.text}
          </VynText>
        )}
      </View>
      <ActionRow
        icon="history"
        title="Auto-Pay Transactions"
        text="See past Auto-Pay payments"
        onPress={() => navigation.navigate('AutoPayTransactions')}
      />
      <MandateSheet mode={mode} isBusy={isBusy} closeModal={() => setMode(null)} onConfirm={confirm} />
    </RepaymentPage>
  );
}

/**
 * Prefers the short label of the status and falls back to its subtitle. 'expiring' ignores both
 * and names the end date, because the customer has to act before then.
 */
function StatusPill({ status, endDate }: { status: string; endDate?: string }) {
  const { label, subtitle, background, color } = mandateLook(status);
  // Stays empty if the mandate has no end date. The text then says 'expiring soon' rather than
  // showing a gap where the date belongs.
  const end = endDate && getFormattedDate({ date: endDate, format: 'DD-MMM-YYYY' });
  const expiry = end ? `Auto-Pay expiring on ${end}` : 'Auto-Pay expiring soon';
  return (
    <VynText
      size="xs"
      fontStyle="semiBold"
      color={color}
      style={[styles.pill, { backgroundColor: background }]}
    >
      {status === 'expiring' ? expiry : (label ?? subtitle)}
    </VynText>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  account: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  paused: { opacity: 0.5 },
  due: { lineHeight: 20 },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
  },
});
