import { useEffect } from 'react';
import type { RouteName, Routes } from '../core/navigation/Routes';
import { useNavigation } from '../core/navigation/useNavigation';
import { VynLoader } from './VynLoader';

/** The pages that need to be told nothing. */
type OpenPage = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

interface DetourProps {
  /** Left out, the page before is the better one. */
  to?: OpenPage;
}

/** In the place of a page that was opened without what it is about. */
export function Detour({ to }: DetourProps) {
  const navigation = useNavigation();
  useEffect(() => {
    if (to) navigation.replace(to);
    else navigation.goBack();
  }, [navigation, to]);
  return <VynLoader />;
}
