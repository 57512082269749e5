/*
 * Shows the bank's addresses, takes the declaration about the permanent address, and confirms
 * both. The page holds no state of its own: `useAddressChoice` loads the addresses on focus, keeps
 * the selection and sends it. The session's `allowAddressUpdate` decides between a radio list with
 * a button for a new address and one fixed address. The Confirm button follows the hook's state,
 * while a missing declaration is reported only after a press.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import {
  type AddressRecord,
  transformAddressOptions,
} from '../../../shared/application/delivery/addressTexts';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { HeaderSet } from '../../../ui/headers/HeaderSet';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { AddressContainer } from './AddressContainer';
import { AddressDeclaration } from './AddressDeclaration';
import { CantReadAddress } from './CantReadAddress';
import { useAddressChoice } from './useAddressChoice';

/** Lets the applicant choose the delivery address of the card from the addresses that the bank has. */
export default function ConfirmAddress() {
  const navigation = useNavigation();
  // Compares with `true`, so `false` and `null` both hide the list and the button for a new
  // address. The hook does tell them apart: it loads the confirmed address for `false` and opens
  // `ErrorScreen` for `null`.
  const mayChoose = useSession((data) => data.allowAddressUpdate) === true;
  const choice = useAddressChoice(navigation);
  const { addresses, chosen, isConfirming } = choice;

  // Loading is tied to focus rather than to the first render, so an address added on
  // `InputAddress` can appear after the applicant comes back. The reload also clears the earlier
  // selection.
  useFocusEffect(() => {
    analytics.event('Page_ConfirmAddress');
    analytics.event('Onboarding_Status', { page: 'ConfirmAddress' });
    choice.fetchAddresses();
  });

  const addNew = () => {
    analytics.event('Action_InputAddress');
    navigation.navigate('InputAddress');
  };

  // `addresses` is null during loading as well as after a failure, so `isLoading` is what tells
  // these states apart. In the footer, the loading state is tested before the selection, so the
  // button shows progress while a confirmation runs.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={choice.isLoading}
      hasSafeArea
      footer={
        Boolean(addresses) && (
          <VynButton
            text="Confirm"
            type={
              isConfirming
                ? VynButtonTypes.LOADING
                : chosen === null
                  ? VynButtonTypes.INACTIVE
                  : VynButtonTypes.ACTIVE
            }
            onPress={choice.confirm}
          />
        )
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <HeaderSet.HeaderTop
          title="Confirm Current Address"
          subtitle={['Your card will be delivered to this address']}
        >
          <RoundIcon name="location-on" size={55} />
        </HeaderSet.HeaderTop>
        {addresses === null && <CantReadAddress onRetry={choice.fetchAddresses} />}
        {addresses && !mayChoose && <AddressContainer address={addresses[0]} />}
        {addresses && mayChoose && (
          <AddressOptions addresses={addresses} chosen={chosen} onChoose={choice.choose} />
        )}
        {mayChoose && <UnderlineButton text="Add New Address" onPress={addNew} />}
        {addresses && <AddressDeclaration caSameAsPa={choice.caSameAsPa} onChange={choice.setCaSameAsPa} />}
        <BrandAndBankContainer
          logoColor="black"
          brandLogoSize={{ width: 90, height: 22 }}
          bankLogoSize={{ width: 90, height: 30 }}
        />
      </ScrollView>
    </Screen>
  );
}

interface AddressOptionsProps {
  /**
   * The full list in the hook's order, because `chosen` is an index into it.
   */
  addresses: readonly AddressRecord[];
  /**
   * An option's `value`, not its row number. Null if nothing is selected.
   */
  chosen: number | null;
  onChoose: (value: number) => void;
}

/**
 * Translates between the rows of the radio list and the values that the hook stores. An empty list
 * renders nothing, and since nothing can then be chosen, Confirm stays inactive.
 */
function AddressOptions({ addresses, chosen, onChoose }: AddressOptionsProps) {
  const options = transformAddressOptions(addresses);
  if (options.length === 0) return null;
  return (
    <View style={styles.column}>
      <RadioRows
        label="Delivery address"
        options={options.map(({ label }) => label)}
        details={options.map(({ address }) => address)}
        chosen={options.findIndex(({ value }) => value === chosen)}
        onChoose={(index) => {
          // A row number and its `value` needn't be equal. If the options had the values 0 and 2,
          // a press on the second row would give index 1 and report 2. The hook looks up
          // `addresses[2]` with it, so passing the row number could select another address.
          const { value } = options[index];
          analytics.event('Action_ExistingAddressSelected', { addressIndex: value });
          onChoose(value);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.xl,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  column: { width: DIMENSIONS.CONTAINER_WIDTH },
});
