/*
 * Ends the conversion flow: a success page for a conversion that was made, a toast and the EMI
 * list for one that is settled. An open conversion is excluded by type.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import type { Conversion } from './convertToInstalments';

/** Where a conversion leads that can't be tried again. */
export function showConversion(
  navigation: ScreenNavigation,
  { is }: Exclude<Conversion, { is: 'open' }>,
  params: Routes['EmiConvertSuccess'],
): void {
  if (is === 'converted') {
    // Replaces the conversion page, so going back doesn't lead to it again.
    navigation.replace('EmiConvertSuccess', params);
    EventLogger.handleRating(false, 'ConvertToEmi');
    return;
  }
  toast.show('This can’t be converted any more. See your EMIs here.', 'long');
  navigation.navigate('DashBoardEmi');
}
