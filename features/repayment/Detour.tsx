import { useEffect } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynLoader } from '../../ui/VynLoader';

interface DetourProps {
  /** Left out, the page before is the better one. */
  to?: 'ConfirmAmount' | 'RepaymentAvail';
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
