import { useEffect } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynLoader } from '../../ui/VynLoader';

/**
 * Redirects the routes `Vouchers` and `VynStore` to the `Store` tab. These routes don't render the tab themselves,
 * because that would open a second home page.
 */
export default function ToStore() {
  const navigation = useNavigation();
  useEffect(() => navigation.navigate('Store'), [navigation]);
  return <VynLoader />;
}
