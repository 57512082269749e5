import type { RouteName, Routes } from '../core/navigation/Routes';
import { useFocusEffect } from '../core/navigation/useFocusEffect';
import { useNavigation } from '../core/navigation/useNavigation';
import { VynLoader } from './VynLoader';

/** The pages that need to be told nothing. */
type OpenPage = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

export interface RedirectProps {
  /** Left out, the page before is the better one. */
  to?: OpenPage;
  /** A page that lies below already, such as the home. */
  backTo?: OpenPage;
}

/**
 * In the place of a page that was opened without what it is about, or that has lost it since. Below another page it
 * waits: there it would take the customer away from what they have opened.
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
