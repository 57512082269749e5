import { textAt } from '../../../core/helpers/lookups';
import type { RedirectNavigator } from '../../../shared/links/RedirectNavigator';
import { redirectTo } from '../../../shared/links/redirectTo';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { VynButton } from '../../../ui/buttons/VynButton';
import { inAppBrowserRedirection } from './inAppBrowserRedirection';

/** Leads to the merchant, as the deal says. */
export function TransactNow({ navigation }: { navigation: RedirectNavigator }) {
  const button = useTickingDealStore((state) => state.currentDeal?.actionButton);
  const redirectType = textAt('redirectType', button);
  const link = textAt('redirectValue', button);
  if (!link) return null;
  const open = () =>
    redirectType ? redirectTo(navigation, redirectType, link) : inAppBrowserRedirection(link);
  return <VynButton text={textAt('text', button) ?? 'Transact Now'} onPress={open} />;
}
