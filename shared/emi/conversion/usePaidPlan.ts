import { useEffect, useRef } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { pause } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import {
  type ConversionEnd,
  type ConversionRequest,
  convertToInstalments,
  nameOf,
} from './convertToInstalments';
import { keyOf, type PlanKey, type PlanState, usePlans } from './paidPlans';
import { tellConversion } from './showConversion';

/** Delay before the conversion starts, in milliseconds, so that the customer can read that the payment has arrived. */
const CONVERSION_DELAY_MS = 2000;

interface PlanPage {
  key: string;
  navigation: Pick<ScreenNavigation, 'isFocused' | 'whenFocused'>;
  show: (conversion: ConversionEnd) => void;
}
/** Pages that are open and show an EMI plan. These pages also show the result of the plan's conversion. */
const pages = new Set<PlanPage>();

/**
 * Shows the result of a conversion to EMIs on the page of the EMI plan. If another page is in front, shows the result
 * in a toast, and again when the customer returns to the EMI plan. A refusal isn't shown again.
 */
function showEnd(key: string, name: string, conversion: ConversionEnd): void {
  const own = [...pages].filter((page) => page.key === key);
  if (!own.some(({ navigation }) => navigation.isFocused())) tellConversion(name, conversion);
  for (const { navigation, show } of own)
    if (conversion.is !== 'open' || navigation.isFocused()) navigation.whenFocused(() => show(conversion));
}

/**
 * Converts a purchase or the bill to EMIs after the down payment has arrived, even if the customer has opened another
 * page. Does nothing if the conversion is running or has ended.
 */
export async function convertPaidPlan(plan: ConversionRequest): Promise<void> {
  const key = keyOf(plan);
  const before = usePlans.getState()[key]?.state;
  if (before === 'converting' || before === 'over') return;
  const setState = (state: PlanState) => usePlans.setState({ [key]: { plan, state } });
  setState('converting');
  if (!before) await pause(CONVERSION_DELAY_MS);
  toast.show('Converting to EMI', 'long');
  const name = nameOf(plan);
  const conversion = await convertToInstalments(plan);
  setState(conversion.is === 'open' ? 'refused' : 'over');
  showEnd(key, name, conversion);
}

/** Returns the `onPaid` callback for the down payment of a plan. Call `convertOncePaid` when the payment starts. */
export function convertOncePaid(plan: ConversionRequest): () => void {
  const key = keyOf(plan);
  const before = usePlans.getState()[key]?.state;
  // Two plans can have the same key, for example the plans for two bills with the same amount. If the state is "over",
  // the earlier plan is finished, and this payment is for a new plan.
  usePlans.setState({ [key]: { plan, state: before === 'over' ? undefined : before } });
  return () => void convertPaidPlan(usePlans.getState()[key]?.plan ?? plan);
}

/**
 * Returns the state of the conversion to EMIs, or undefined until the down payment has arrived. `show` is called with
 * the result of the conversion as soon as the page is visible.
 */
export function usePaidPlan(
  navigation: PlanPage['navigation'],
  plan: PlanKey | undefined,
  show: PlanPage['show'],
): PlanState | undefined {
  const key = plan && keyOf(plan);
  const newest = useRef(show);
  useEffect(() => {
    newest.current = show;
  });
  useEffect(() => {
    if (key === undefined) return;
    const page: PlanPage = { key, navigation, show: (conversion) => newest.current(conversion) };
    pages.add(page);
    return () => {
      pages.delete(page);
    };
  }, [key, navigation]);
  return usePlans((plans) => (key === undefined ? undefined : plans[key]?.state));
}
