import { useRef, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import type { TextInputHandle } from '../../../ui/TextInput';
import { AddressModal } from './AddressModal';
import { InfoBlock } from './InfoBlock';
import { InputInfoBlock } from './InputInfoBlock';
import { TouchableInfoBlock } from './TouchableInfoBlock';
import { useAddressAutofill } from './useAddressAutofill';

/**
 * Lets the applicant choose the locality and the street from lists, because the bank couldn't find the typed address.
 */
export default function AddressAutofill() {
  const navigation = useNavigation();
  const address = useAddressAutofill(navigation, useParams('AddressAutofill'));
  const { typed, setTyped, locality, subLocality } = address;
  const [openList, setOpenList] = useState<'locality' | 'subLocality' | null>(null);
  const pinCodeInput = useRef<TextInputHandle>(null);

  const choose = (select: (option: string) => void) => (option: string) => {
    setOpenList(null);
    select(option);
  };

  return (
    <ConfirmComp
      navigation={navigation}
      title="Complete your address"
      subTitle="Choose your area and enter the rest of your address."
      headerSvgComp={<RoundIcon name="location-on" size={56} />}
      justifyContent="flex-start"
      confirmText="Continue"
      onConfirmPress={address.openFinalAddress}
      isConfirmActive={address.isReady}
      onBackPress={navigation.goBack}
    >
      <InfoBlock label="City" value={address.city} isLoading={locality.isLoading} />
      <InputInfoBlock
        ref={pinCodeInput}
        label="Pincode"
        value={typed.pinCode}
        onChangeText={address.typePinCode}
        keyboardType="number-pad"
        maxLength={6}
      />
      <TouchableInfoBlock
        label="Locality"
        area={locality}
        selectOption={choose(address.selectLocality)}
        showList={openList === 'locality'}
        setShowList={(isOpen) => setOpenList(isOpen ? 'locality' : null)}
        setValue={address.typeLocality}
        onSubmitEditing={address.submitLocality}
      />
      <TouchableInfoBlock
        label="Street or area"
        area={subLocality}
        selectOption={choose(address.selectSubLocality)}
        showList={openList === 'subLocality'}
        setShowList={(isOpen) => setOpenList(isOpen ? 'subLocality' : null)}
        setValue={address.selectSubLocality}
      />
      <InputInfoBlock
        label="Flat No./House/Building"
        value={typed.flatNo}
        onChangeText={(text) => setTyped(text, 'flatNo')}
        maxLength={40}
        showLimit
      />
      <InputInfoBlock
        label="Landmark"
        value={typed.landmark}
        onChangeText={(text) => setTyped(text, 'landmark')}
        maxLength={40}
        showLimit
      />
      <AddressModal
        type={address.modal}
        address={address.finalAddress}
        closeModal={address.closeModal}
        onAddressConfirm={() => address.confirm(() => pinCodeInput.current?.focus())}
        isProcessing={address.isProcessing}
      />
    </ConfirmComp>
  );
}
