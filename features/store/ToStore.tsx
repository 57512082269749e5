import { useEffect } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynLoader } from '../../ui/VynLoader';

/** Leads to the tab `Store`. To put that in its own place would leave a second home below it. */
export default function ToStore() {
  const navigation = useNavigation();
  useEffect(() => navigation.navigate('Store'), [navigation]);
  return <VynLoader />;
}
