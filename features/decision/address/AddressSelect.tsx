/*
 * Lets the applicant confirm the delivery address that the bank has, or go on to enter a new one.
 * When the page comes to the front, it requests the address and shows the loading state until the
 * result is known. The answer 'none' skips the page by way of `goOnFromAddress`, which also runs
 * after a successful confirmation. The `isSelected` state links the address card with the footer,
 * where it decides which of the two buttons is active.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import {
  type DeliveryAddress,
  readConfirmedAddress,
} from '../../../shared/application/delivery/readConfirmedAddress';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { offerApi } from '../offerApi';
import { goOnFromAddress } from './goOnFromAddress';
import { RadioAddressSelect } from './RadioAddressSelect';

const pageName = 'Page_AddressSelect_AfterOffer';
const { securedProducts, banks } = PRODUCT_CONSTANTS;

/**
 * The text of a note is also its React key, so two notes must not have the same text.
 */
const notes = [
  'Your Card will be delivered here.',
  'This cannot be changed later.',
  'You need to be present at this address.',
];

/** Page to choose the delivery address of the card: the address that the bank has, or a new one. */
export default function AddressSelect() {
  const navigation = useNavigation();
  const [address, setAddress] = useState<DeliveryAddress | null>(null);
  const [isSelected, setIsSelected] = useState(false);
  // Starts as true, so that the first render shows the loading state and not a page without an
  // address.
  const [isLoading, setIsLoading] = useState(true);
  const { isBusy, run } = useTask();

  useFocusEffect(() => {
    // Belongs to a single visit. The cleanup below sets it to false, so a response that arrives
    // later neither changes the state nor navigates away from the page that is then open.
    let isInFront = true;
    const getCustomerConfirmedAddress = async () => {
      EventLogger.pageEvent({ pageName });
      setIsLoading(true);
      try {
        const found = await fetchWithRetry(readConfirmedAddress);
        if (!isInFront) return;
        // `isLoading` stays true on this path, so the choice of address doesn't appear while the
        // next page opens.
        if (found === 'none') return goOnFromAddress(navigation);
        // Unlike 'none', 'empty' keeps the applicant here. `address` becomes null, so no card is
        // drawn and nothing can be selected, but a new address can still be added.
        if (found === 'empty')
          EventLogger.statusEvent({ statusKey: 'AddressDataMissing', statusValue: true, pageName });
        // Resets the selection, because the address may have changed since the last visit.
        if (found) {
          setAddress(found === 'empty' ? null : found);
          setIsSelected(false);
        }
        setIsLoading(false);
      } catch (error) {
        // Without the first check, a request from an earlier visit could fail late and open
        // `ErrorScreen` over another page. An expired session is neither logged nor shown as an
        // error here.
        if (!isInFront || isSessionExpired(error)) return;
        const funcName = 'getCustomerConfirmedAddress';
        EventLogger.errorLog({ error, funcName, fileName: 'AddressSelect' });
        navigation.navigate('ErrorScreen');
      }
    };
    getCustomerConfirmedAddress();
    return () => {
      isInFront = false;
    };
  });

  const handleSubmitAddress = () =>
    run(async () => {
      EventLogger.actionEvent({ pageName, action: 'ConfirmAddress' });
      await offerApi.confirmAddress();
      // The next step is returned as a function, not run at once. If the address is saved while
      // another page is open, the applicant moves on when they return to this one.
      return () => {
        // Clears the product for applicants of the bank SBM. `StatusScreen` then determines the product again and opens
        // SBM's own pages.
        if (GLOBAL_DATA.product === securedProducts.QVL && GLOBAL_DATA.bankCode === banks.SBM)
          Object.assign(GLOBAL_DATA, { product: null, tenantId: null });
        // Runs after the reset, so that `StatusScreen` opens with the product already cleared. The
        // reset doesn't change the route: at SBM, `goOnFromAddress` chooses `StatusScreen` for QVL
        // as well as for null.
        goOnFromAddress(navigation);
      };
    });
  const addNew = () => {
    EventLogger.actionEvent({ pageName: 'AddressSelect', action: 'AddNewAddress' });
    navigation.navigate('ReChangeAddressNew');
  };

  // The applicant can go back while the address is loading, but `onLoadingBack` is undefined while
  // the confirmation is being sent.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={isLoading || isBusy}
      onLoadingBack={isBusy ? undefined : () => navigation.pop()}
      footer={
        <>
          <VynButton
            text="Add New Address"
            {...(isSelected ? { type: VynButtonTypes.INACTIVE } : tinted)}
            onPress={addNew}
          />
          <VynButton
            text="Confirm Address"
            type={isSelected ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={handleSubmitAddress}
          />
        </>
      }
    >
      <CommonHeader text="Address for card delivery" onBackPress={navigation.pop} />
      <ScrollView contentContainerStyle={styles.page}>
        <VynText size="s" fontStyle="bold" textAlign="left">
          Current Address:
        </VynText>
        <RadioAddressSelect data={address} selectdOption={isSelected} setSelectedOption={setIsSelected} />
        <View style={styles.note}>
          {notes.map((note) => (
            <View key={note} style={styles.line}>
              <Icon name="check" size={16} color={THEME.text_warn} />
              <VynText size="xs" textAlign="left" style={styles.text}>
                {note}
              </VynText>
            </View>
          ))}
        </View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  note: {
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_yellow_info,
  },
  line: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  text: { flex: 1 },
});
