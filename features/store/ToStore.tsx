import { useEffect } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynLoader } from '../../ui/VynLoader';

/** Navigates to the `Store` tab, because rendering the tab here would open a second home page. */
export default function ToStore() {
  const navigation = useNavigation();
  useEffect(() => navigation.navigate('Store'), [navigation]);
  return <VynLoader />;
}
