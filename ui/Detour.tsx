import { useEffect } from 'react';
import type { RouteName, Routes } from '../core/navigation/Routes';
import { useNavigation } from '../core/navigation/useNavigation';
import { VynLoader } from './VynLoader';

/** The pages that need to be told nothing. */
type OpenPage = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

export interface DetourProps {
  /** Left out, the page before is the better one. */
  to?: OpenPage;
  /** A page that lies below already, such as the home. */
  backTo?: OpenPage;
}

/** In the place of a page that was opened without what it is about. */
export function Detour({ to, backTo }: DetourProps) {
  const navigation = useNavigation();
  useEffect(() => {
    if (backTo) navigation.navigate(backTo);
    else if (to) navigation.replace(to);
    else navigation.goBack();
  }, [navigation, to, backTo]);
  return <VynLoader />;
}
