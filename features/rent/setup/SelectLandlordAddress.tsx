/*
 * Offers a saved address as the landlord's address and stores it under the landlord's id once the
 * customer has chosen and confirmed it. The address is requested when the page mounts, and the
 * page counts as loading until the address is there. A successful save replaces the page with the
 * landlord's details. If no usable address can be fetched, the form for typing one takes the
 * page's place.
 */
import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { addressLine } from '../../../core/helpers/addressLine';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { logRentPage } from '../logRent';
import { RentPage } from '../RentPage';
import { StepButton } from '../StepButton';
import { getAddress, type LandlordPlace, saveAddress } from './addresses';

/**
 * Suggests the customer's delivery address as the address of the rented property. The customer can also type another
 * address.
 */
export default function SelectLandlordAddress() {
  return <ForLandlord page={SavedAddress} />;
}

function SavedAddress({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [address, setAddress] = useState<LandlordPlace | null>(null);
  // Starts as false even though there is just one option, so that the customer has to choose the
  // address before Confirm becomes ready.
  const [isSelected, setIsSelected] = useState(false);
  useEffect(() => {
    logRentPage('SelectLandlordAddress');
    getAddress().then(setAddress, (error) => {
      // An expired session says nothing about the address, so the page doesn't move on to the
      // form. The address remains null and the page stays in its loading state.
      if (isSessionExpired(error)) return;
      // Replaces instead of navigating, so that going back from the form doesn't return to a page
      // that has no address to show.
      navigation.whenFocused(() => navigation.replace('LandlordAddress', { id }));
    });
  }, [navigation, id]);

  const confirm = () =>
    run(async () => {
      if (!address) return;
      try {
        await saveAddress(id, address);
        // Hands the navigation to run as a function. After a failed save nothing is returned, so
        // the page stays open with the same choice for another attempt.
        return () => navigation.replace('LandlordDetails', { id });
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      }
    });

  const { line1, line2, line3, landmark, city, state, pinCode } = address ?? {};
  const where = addressLine([line1, line2, line3, landmark, city, state, pinCode]);
  return (
    <RentPage
      title="Landlord’s Address"
      isLoading={!address}
      backTo="RentDashboard"
      footer={
        <>
          <StepButton text="Confirm" isBusy={isBusy} isReady={isSelected} onPress={confirm} />
          <VynButton
            text="Add Address"
            {...tinted}
            disabled={isBusy}
            onPress={() => navigation.navigate('LandlordAddress', { id })}
          />
        </>
      }
    >
      <VynText color={THEME.text_body_main} textAlign="left">
        Does your landlord live at this address? If not, please add their address.
      </VynText>
      <RadioRows
        label="Landlord’s Address"
        options={[where]}
        chosen={isSelected ? 0 : undefined}
        onChoose={() => setIsSelected(true)}
      />
    </RentPage>
  );
}
