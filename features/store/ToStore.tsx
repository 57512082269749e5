import { useEffect } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynLoader } from '../../ui/VynLoader';

/** Opens the `Store` tab. The tab isn't rendered here, because that would open a second home page. */
export default function ToStore() {
  const navigation = useNavigation();
  useEffect(() => navigation.navigate('Store'), [navigation]);
  return <VynLoader />;
}
