import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import type { Routes } from '../../../core/navigation/Routes';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import type { ConversionEnd } from './convertToInstalments';

/** For a customer who is elsewhere by then. */
export const tellConversion = (): void => toast.show('Your bill has been converted to EMI', 'long');

/** Where a conversion leads that can't be tried again. */
export function showConversion(
  navigation: ScreenNavigation,
  conversion: Exclude<ConversionEnd, { is: 'open' }>,
  params: Routes['EmiConvertSuccess'],
): void {
  if (conversion.is === 'converted') {
    if (params?.calledFrom) {
      EventLogger.statusEvent({ statusKey: 'EmiConverted', statusValue: 'EmiRepayment' });
      // The offers below are for a bill that is late no longer.
      navigation.pop(2);
      new NavigationService().navigate('EmiConvertSuccess', params);
    } else navigation.replace('EmiConvertSuccess', params);
    EventLogger.handleRating(false, 'ConvertToEmi');
    return;
  }
  toast.show(textOf(conversion), 'long');
  navigation.navigate('DashBoardEmi');
}

function textOf(conversion: Exclude<ConversionEnd, { is: 'open' | 'converted' }>): string {
  if (conversion.is === 'unknown') return 'We’re still checking. Once it is converted, it shows here.';
  const { runsFor } = conversion;
  return runsFor
    ? `This was converted before, for ${runsFor}. See your EMIs here.`
    : 'This can’t be converted any more. See your EMIs here.';
}
