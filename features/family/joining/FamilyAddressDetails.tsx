/*
 * Fills one address form either by typing or from the main card holder's address, and posts the
 * result. On mount the address is forgotten, fetched again and copied into the form, so the switch
 * turns on by itself if there is an address. The isChecked state ties the parts together: it locks
 * the fields, decides what the next press of the switch does, and is sent along with the address.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import {
  addressChecks,
  emptyAddress,
  type TypedAddress,
} from '../../../shared/application/address/useAddressForm';
import { useForm } from '../../../ui/forms/useForm';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import { FamilyAddressForm } from './FamilyAddressForm';
import { communicationAddress, primaryAddress } from './familyAddresses';
import { useDelivery } from './useDelivery';

const pageName = 'FamilyAddressDetails';
/**
 * Used both as the visible text and as the switch's label, so that the two can't drift apart.
 */
const SAME = "Address same as primary cardholder's";

/** Form for the delivery address of the family member's card. A switch fills in the main card holder's address. */
export default function FamilyAddressDetails() {
  const { form, setValue } = useForm(emptyAddress, addressChecks);
  const [isChecked, setIsChecked] = useState(false);
  const { isSaving, postFamilyAddress } = useDelivery();

  // Writes all fields of emptyAddress, not just those that the given address has. A field that is
  // null or undefined there gets its empty value, so nothing of the earlier address stays behind.
  // That is also why fill(emptyAddress) clears the form.
  const fill = (address: Partial<TypedAddress>) => {
    for (const [field, empty] of Object.entries(emptyAddress))
      setValue(address[field as keyof TypedAddress] ?? empty, field);
  };
  // The identity of this callback matters: the effect below depends on it, and a new one would
  // make the effect forget and fetch the address again.
  const takePrimaryAddress = useStableCallback(async () => {
    await primaryAddress.fetchIfNeeded();
    const address = primaryAddress.getData();
    // The switch may already be on, because handleToggle sets it before the address is there.
    // Without an address it goes back to off, and the fields keep what they hold.
    if (!address) return setIsChecked(false);
    fill(address);
    setIsChecked(true);
  });
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    // The main card holder may have changed the address since the last visit.
    primaryAddress.forget();
    // Comes after forget, so that an address kept from the last visit can't stand in for a new
    // fetch.
    takePrimaryAddress();
  }, [takePrimaryAddress]);

  const handleToggle = () => {
    // Has to be called before the state changes, because it only animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // In the rest of this function isChecked still has its value from before the press. If it was
    // true, the switch is going off and the fields are cleared; if it was false, the address is
    // loaded.
    setIsChecked(!isChecked);
    if (isChecked) fill(emptyAddress);
    else takePrimaryAddress();
  };
  const confirm = () => {
    EventLogger.actionEvent({ action: 'confirmPress', pageName });
    const { line1, line2, line3, pinCode } = form;
    // The coordinates are spread last, so these empty values win over any that
    // communicationAddress might return.
    postFamilyAddress({
      ...communicationAddress({ line1, line2, line3, pinCode }, isChecked),
      ...{ longitude: '', latitude: '' },
    });
  };

  return (
    <FamilyAddressForm
      form={form}
      setValue={setValue}
      isFixed={isChecked}
      isSaving={isSaving}
      onConfirm={confirm}
    >
      <View style={styles.card}>
        <VynText textAlign="left" numberOfLines={2} style={styles.text}>
          {SAME}
        </VynText>
        <VynSwitch label={SAME} value={isChecked} onToggle={handleToggle} />
      </View>
    </FamilyAddressForm>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  text: { flex: 1 },
});
