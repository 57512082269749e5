/*
 * Connects the shared address form with `useNewAddress`, which judges the typed address, sends it
 * and chooses the next page. A saved address leads to `OfferLoading`, and a rejected pincode is
 * shown in the form itself.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AddressForm } from '../../../shared/application/address/AddressForm';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { useNewAddress } from './useNewAddress';

/** Page to enter a new delivery address. An address with a low quality score isn't sent. */
export default function ReChangeAddressNew() {
  const navigation = useNavigation();
  // `isLoading` covers the sending of the address, because it is the busy state of the hook's
  // task.
  const { address, isLoading, onConfirmBtnPress } = useNewAddress(navigation);

  useFocusEffect(() =>
    EventLogger.pageEvent({ pageName: 'Page_ReChangeAddressNew', fileName: 'ReChangeAddressNew' }),
  );

  return (
    <Screen
      navigation={navigation}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <AddressForm
        address={address}
        isLoading={isLoading}
        onBackPress={navigation.goBack}
        onConfirm={onConfirmBtnPress}
      />
    </Screen>
  );
}
