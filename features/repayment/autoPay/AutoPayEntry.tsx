/*
 * Builds the AutoPay row for pages that show a bill. The mandate status selects between the UPI
 * introduction and the normal row, and it also goes into the logged events and to `openAutoPay`.
 * Because the row and the navigation use the same status, a press leads to the page that fits what
 * the customer has just read.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import type { BilledSummary } from '../../../shared/cardBill/lastBill';
import { AutoPayMethodConfig } from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { getTheDate } from '../../../shared/repayment/autoPay/getTheDate';
import { openAutoPay, useMandateStatus } from '../../../shared/repayment/autoPay/openAutoPay';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { mandateLook } from './mandateLook';
import { UPIAutopay } from './UPIAutopay';

/**
 * `navigation` is reduced to `navigate`, the one method this row needs, so callers don't have to
 * pass a complete navigation object. `bill` may be undefined, for example while the page is still
 * loading it.
 */
interface AutoPayEntryProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  pageName: string;
  bill: BilledSummary | undefined;
}

/**
 * Shows a row that opens AutoPay, with the mandate's status and next payment. If there is no mandate, the row
 * introduces UPI AutoPay.
 */
export function AutoPayEntry({ navigation, pageName, bill }: AutoPayEntryProps) {
  const status = useMandateStatus();
  const due = getTheDate(
    autoPayStatus.useData(({ data }) => data?.[0]),
    bill,
  );
  // Logs the press before leaving the page. 'OverdueConfirmAmount' reports to `analytics` under a
  // fixed event name, so `action` has no effect there; other pages send it to both loggers.
  const open = (action: string) => {
    if (pageName === 'OverdueConfirmAmount') analytics.event('Action_AutoPay', { autopayStatus: status });
    else {
      EventLogger.actionEvent({ pageName, action, status });
      postHogCapture.tocuhEvent({ pageName, action, status });
    }
    openAutoPay(navigation, status);
  };
  // A setup that was started but not completed is treated like no mandate. If UPI AutoPay is
  // disabled, both cases continue to the normal row, so `mandateLook` is also called with an empty
  // status.
  if ((status === '' || status === 'incomplete') && AutoPayMethodConfig.isAutoPayEnabled())
    return <UPIAutopay onPress={() => open('Action_UPI_AutoPay')} />;

  const { label, subtitle, background, color } = mandateLook(status);
  // The payment text and the label are left out if they are empty, so they take up no space or gap
  // in the row.
  return (
    <ActionRow
      icon="refresh"
      title="Auto-Pay"
      text={
        <View style={styles.texts}>
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {subtitle}
          </VynText>
          {due.text !== '' && (
            <VynText size="xxs" color={due.color} textAlign="left">
              {due.text}
            </VynText>
          )}
          {label && (
            <VynText size="xxs" color={color} style={[styles.pill, { backgroundColor: background }]}>
              {label}
            </VynText>
          )}
        </View>
      }
      onPress={() => open('Action_AutoPay')}
    />
  );
}

const styles = StyleSheet.create({
  texts: { alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
  },
});
