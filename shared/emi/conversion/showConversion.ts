import { showErrorToast } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import type { Routes } from '../../../core/navigation/Routes';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import type { ConversionEnd } from './convertToInstalments';

/**
 * Shows in a toast whether a purchase or bill was converted to EMIs. Use this function if the customer has left the
 * conversion page. `name` is the subject of the toast, for example "Your purchase at Raga Music".
 */
export function tellConversion(name: string, conversion: ConversionEnd): void {
  // Shows no toast if the result is unknown, because `sendOnce` has already told the customer that the app is still
  // checking it.
  if (conversion.is === 'unknown') return;
  if (conversion.is === 'converted') toast.show(`${name} has been converted to EMI`, 'long');
  else if (conversion.is === 'settled') toast.show(settledText(name, conversion), 'long');
  else {
    const text = `${name} was not converted to EMI. Please try again after 24 hours.`;
    showErrorToast(conversion.error, {}, text, 'long');
  }
}

interface ConversionOptions {
  /**
   * True for an overdue bill. If the backend refuses to convert an overdue bill, the toast says that the down payment
   * is still being processed.
   */
  isBillLate?: boolean;
  /** True if the customer shouldn't be asked to rate the app. */
  skipsRating?: boolean;
}

/**
 * Shows whether a purchase or bill was converted to EMIs, and opens the next page. If the backend has refused the
 * conversion, the current page stays open.
 */
export function showConversion(
  navigation: ScreenNavigation,
  conversion: ConversionEnd,
  params: Routes['EmiConvertSuccess'],
  { isBillLate = false, skipsRating = false }: ConversionOptions = {},
): void {
  if (conversion.is === 'open') {
    const text = isBillLate ? 'Your down payment is under process. Please try after 24 hours.' : undefined;
    showStandardErrorToast(conversion.error, text);
    return;
  }
  if (conversion.is === 'converted') {
    if (params?.calledFrom) {
      EventLogger.statusEvent({ statusKey: 'EmiConverted', statusValue: 'EmiRepayment' });
      // Also closes the page with the EMI offer for the overdue bill, because the bill is no longer overdue.
      navigation.pop(2);
      new NavigationService().navigate('EmiConvertSuccess', params);
    } else navigation.replace('EmiConvertSuccess', params);
    EventLogger.handleRating(skipsRating, 'ConvertToEmi');
    return;
  }
  toast.show(textOf(params?.isBalance ? 'bill' : 'purchase', conversion), 'long');
  navigation.navigate('DashBoardEmi');
}

function textOf(
  subject: 'bill' | 'purchase',
  conversion: Exclude<ConversionEnd, { is: 'open' | 'converted' }>,
): string {
  if (conversion.is === 'unknown')
    return `We’re still checking if your ${subject} was converted to EMI. Please check “Your EMIs” again later.`;
  return `${settledText(`Your ${subject}`, conversion)} You can see your EMIs on this page.`;
}

const settledText = (name: string, { runsFor }: Extract<ConversionEnd, { is: 'settled' }>): string =>
  runsFor
    ? `${name} was already converted to EMI for ${runsFor}.`
    : `${name} can no longer be converted to EMI.`;
