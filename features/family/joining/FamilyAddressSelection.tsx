/*
 * Shows the main card holder's address as a selectable card and posts it on Continue, or leads to
 * a form for another address. The address is forgotten and fetched anew on mount, and the page
 * follows the state of primaryAddress: loading, error with retry, or content. A failed save is
 * tracked separately in hasSaveFailed and brings up the same error view.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { addressLine } from '../../../core/helpers/addressLine';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Message } from '../../../ui/Message';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AddressDetailsCard } from './AddressDetailsCard';
import { communicationAddress, primaryAddress } from './familyAddresses';
import { useDelivery } from './useDelivery';

/**
 * Saving wins over the selection, so the button keeps its loading type even if the card is
 * unticked during the save.
 */
function buttonType(isSaving: boolean, isSelected: boolean): VynButtonTypes {
  if (isSaving) return VynButtonTypes.LOADING;
  return isSelected ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
}

/**
 * Lets the family member choose whether the card is delivered to the main card holder's address or to another address.
 */
export default function FamilyAddressSelection() {
  const navigation = useNavigation();
  // An address, once present, wins over hasFailed, because both the loading state and the load
  // error require it to be missing. With no address, hasFailed decides between the two: false
  // means loading, true means the error.
  const { data: address, hasFailed } = primaryAddress.useData();
  // Starts ticked, so Continue is active without a press on the card.
  const [isSelected, setIsSelected] = useState(true);
  // Kept apart from hasFailed, because a failed save has to show the error view even though the
  // address itself is loaded.
  const [hasSaveFailed, setHasSaveFailed] = useState(false);
  const { isSaving, postFamilyAddress } = useDelivery({
    acceptsSilence: true,
    // The error view stays until retry resets this flag.
    onFailure: () => setHasSaveFailed(true),
  });

  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'FamilyAddressDetails' });
    // The main card holder may have changed the address since the last visit.
    primaryAddress.forget();
    // Comes after forget, so that the fetch isn't skipped because of an address from the last
    // visit.
    primaryAddress.fetchIfNeeded();
  }, []);

  // Serves both kinds of error. After a failed save it brings the page back with the selection as
  // it was, and the family member presses Continue again, since the save isn't repeated here.
  // After a failed load it fetches the address.
  const retry = () => {
    setHasSaveFailed(false);
    primaryAddress.fetchIfNeeded();
  };
  // The children are built even while the Screen shows its loading or error view, so they have to
  // cope with a missing address: the card then gets a line made from an empty list, and Continue
  // posts nothing. The values of a loaded address reach addressLine in the object's own key order.
  return (
    <Screen
      navigation={navigation}
      isLoading={!address && !hasFailed}
      onLoadingBack={navigation.goBack}
      isError={hasSaveFailed || (!address && hasFailed)}
      errorConfig={{ onRetryPress: retry }}
      // Back does nothing while the address is being saved, because the previous page would ask for the address again.
      onBackPress={() => isSaving}
      footer={
        <View style={styles.buttons}>
          <VynButton
            text="Back"
            {...tinted}
            width={VynButtonWidthSize.SMALL}
            disabled={isSaving}
            onPress={navigation.goBack}
          />
          <VynButton
            text="Continue"
            type={buttonType(isSaving, isSelected)}
            width={VynButtonWidthSize.SMALL}
            onPress={() => address && postFamilyAddress(communicationAddress(address, isSelected))}
          />
        </View>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Message
          picture={<DecisionIllustration subject="place" />}
          title="Card Delivery Address"
          paragraphs={['Your add-on card will be delivered to this address.']}
        />
        <VynText fontStyle="bold">Deliver card to my Address at</VynText>
        <AddressDetailsCard
          data={addressLine(Object.values(address ?? {}))}
          selected={isSelected}
          onPress={() => setIsSelected(!isSelected)}
        />
        <VynButton
          text="+ Add New Address"
          {...tinted}
          width="60%"
          onPress={() => navigation.navigate('AddNewFamilyAddress')}
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
