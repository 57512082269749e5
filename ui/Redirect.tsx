import type { RouteName, Routes } from '../core/navigation/Routes';
import { useFocusEffect } from '../core/navigation/useFocusEffect';
import { useNavigation } from '../core/navigation/useNavigation';
import { VynLoader } from './VynLoader';

/** Routes that open without params. */
type OpenPage = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

export interface RedirectProps {
  /** Route that replaces this page. Without `to` and `backTo`, the previous page opens. */
  to?: OpenPage;
  /** Page to return to that is already open below this page, such as the home page. */
  backTo?: OpenPage;
}

/**
 * Leaves a page that was opened without its data, or whose data is gone. If another page is open above, the redirect
 * waits until its own page is focused, so that it doesn't close what the customer has opened.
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
