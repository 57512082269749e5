/*
 * Fetches the card's delivery address and passes it to the page as received. With any status other
 * than 200, `read` throws and no page opens.
 */
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { read } from './answers';

/** Shows where the card will be sent. */
export async function getDeliveryAddress(navigation: AppNavigator): Promise<void> {
  const { deliveryAddress } = await read<{ deliveryAddress: unknown }>(API_URLS.get_card_delivery_address);
  navigation.navigate('FinalizedAddress', { deliveryAddress, backDisabled: true });
}
