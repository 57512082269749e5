/*
 * Lets the applicant type their current address and passes it on to the shared application data.
 * The form starts with the values stored there, and `useAddressForm` receives `keep` to store what
 * is typed. Confirming leads to the next page if the address is judged good, while "maybe later"
 * goes on regardless. A sheet with notes about card delivery covers the form at first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { AddressForm } from '../../../shared/application/address/AddressForm';
import {
  emptyAddress,
  type TypedAddress,
  useAddressForm,
} from '../../../shared/application/address/useAddressForm';
import { IconSheet } from '../../../shared/application/kit/IconSheet';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { assignDirectDataToState, assignStateToDirectData } from '../kit/formData';

/**
 * These names select the fields for both directions, reading in `initial` and writing in `keep`. A
 * field missing here would be neither stored nor restored.
 */
const keys = ['line1', 'line2', 'line3', 'pinCode'] as const;
/**
 * Defined outside the component, so the function stays the same between renders. It hands over a
 * copy of the typed address.
 */
const keep = (typed: TypedAddress) => assignStateToDirectData(keys, { ...typed });

/**
 * The texts also serve as React keys in the list, so they must differ from each other.
 */
const notes = [
  'Please enter your exact current address',
  'Card will be delivered on the address you enter',
  'Later you cannot change this address for card delivery',
];

/** Third page of an application: asks for the applicant's current address. */
export default function AddressDetails() {
  const navigation = useNavigation();
  // Computed once, when the page mounts, so later changes of the stored data don't reset the form.
  // The stored values are spread last and therefore win over the empty ones.
  const [initial] = useState(() => ({ ...emptyAddress, ...assignDirectDataToState(keys) }));
  const address = useAddressForm(initial, keep);
  // Starts as true, so the notes appear whenever the page mounts, but not again when the applicant
  // comes back to a page that is still mounted.
  const [showInfoModal, setShowInfoModal] = useState(true);

  useFocusEffect(() => {
    analytics.event('Page_AddressDetails');
    analytics.event('Onboarding_Status', { page: 'AddressDetails' });
  });

  // Shared by both ways forward. Closes the low-score modal first, because "maybe later" can be
  // pressed while it is open and it shouldn't still be there when the applicant returns.
  const goOn = () => {
    address.lowScore.closeModal();
    navigation.navigate('DirectConfirmDetails');
  };

  return (
    <Screen
      navigation={navigation}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <AddressForm
        address={address}
        onBackPress={navigation.goBack}
        onConfirm={() => address.judge() === 'good' && goOn()}
        onMaybeLater={goOn}
      />
      <IconSheet
        isVisible={showInfoModal}
        closeModal={() => setShowInfoModal(false)}
        label="Please Note"
        icon="location-on"
        isSwipeable
      >
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Please Note
        </VynText>
        <View style={styles.list}>
          {notes.map((note) => (
            <View key={note} style={styles.line}>
              <Icon name="check" size={16} color={THEME.waitlist_blue} />
              <VynText textAlign="left" style={styles.text}>
                {note}
              </VynText>
            </View>
          ))}
        </View>
        <OnboardingButton text="Got It" onPress={() => setShowInfoModal(false)} />
      </IconSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  line: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1, lineHeight: 20 },
});
