/*
 * Draws its button from the `actionButton` that `fetchOfferDetails` stores with the current deal.
 * A redirect type sends the link through `redirectTo`; without one, the link opens in the in-app
 * browser.
 */
import { stringAt } from '../../../core/helpers/lookups';
import type { RedirectNavigation } from '../../../shared/links/RedirectNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { VynButton } from '../../../ui/buttons/VynButton';
import { inAppBrowserRedirection } from './inAppBrowserRedirection';

/** Button that opens the merchant's page, where the customer can use the current deal. */
export function TransactNow({ navigation }: { navigation: RedirectNavigation }) {
  const button = useTickingDealStore((state) => state.currentDeal?.actionButton);
  const redirectType = stringAt('redirectType', button);
  const link = stringAt('redirectValue', button);
  // Without a link there is nowhere to go, so the page gets no button.
  if (!link) return null;
  const open = () =>
    redirectType ? redirectTo(navigation, redirectType, link) : inAppBrowserRedirection(link);
  return <VynButton text={stringAt('text', button) ?? 'Transact Now'} onPress={open} />;
}
