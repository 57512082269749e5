import type { RouteName, Routes } from '../core/navigation/Routes';
import { useFocusEffect } from '../core/navigation/useFocusEffect';
import { useNavigation } from '../core/navigation/useNavigation';
import { VynLoader } from './VynLoader';

/** Routes that need no parameters. */
type OpenPage = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

export interface RedirectProps {
  /** Route that replaces this page. Without `to` and `backTo`, the previous page opens. */
  to?: OpenPage;
  /** Earlier page to return to, such as the home page. For pages that aren't open yet, use `to`. */
  backTo?: OpenPage;
}

/**
 * Leaves a page that was opened without its data, or whose data has been cleared. If the customer has opened another
 * page above, the redirect waits until they come back.
 */
export function Redirect({ to, backTo }: RedirectProps) {
  const navigation = useNavigation();
  useFocusEffect(() => {
    if (backTo) navigation.navigate(backTo);
    else if (to) navigation.replace(to);
    else navigation.goBack();
  });
  return <VynLoader />;
}
