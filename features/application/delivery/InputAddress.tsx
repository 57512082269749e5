/*
 * Connects the shared address form to the hook that checks and sends a new delivery address.
 * `useInputAddress` owns the address, the declaration and the sending state, and the declaration
 * is placed inside the form as its child. The applicant can go back from here, whereas the two
 * confirmation pages set their own back handler.
 */
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { AddressForm } from '../../../shared/application/address/AddressForm';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { AddressDeclaration } from './AddressDeclaration';
import { useInputAddress } from './useInputAddress';

/** Asks for a new delivery address for the card. */
export default function InputAddress() {
  const navigation = useNavigation();
  const { address, caSameAsPa, setCaSameAsPa, isSending, onConfirm, onMaybeLater } =
    useInputAddress(navigation);

  // Only reports the visit. Nothing is loaded on focus, so returning to the page doesn't start a
  // request from here.
  useFocusEffect(() => {
    analytics.event('Page_InputAddress');
    postHogCapture.screen({ pageName: 'Page_InputAddress' });
  });

  return (
    <Screen
      navigation={navigation}
      isLoading={isSending}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <AddressForm
        address={address}
        onBackPress={navigation.goBack}
        onConfirm={onConfirm}
        onMaybeLater={onMaybeLater}
      >
        <AddressDeclaration caSameAsPa={caSameAsPa} onChange={setCaSameAsPa} />
      </AddressForm>
    </Screen>
  );
}
