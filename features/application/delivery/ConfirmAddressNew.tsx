/*
 * Shows the preselected address and the other addresses as two radio groups that share one
 * selection, and asks for the declaration about the permanent address. `useConfirmAddress`
 * supplies the data, the selection and the submission, and this page only arranges them. Loading
 * starts on focus. If there is neither a preselected address nor another one, the page offers a
 * retry instead of the declaration and the Confirm button.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import type { AddressOption } from '../../../shared/application/delivery/addressTexts';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AddressDeclaration } from './AddressDeclaration';
import { CantReadAddress } from './CantReadAddress';
import { useConfirmAddress } from './useConfirmAddress';

/** Like `ConfirmAddress`, but one address is already selected: the address to which the bank would send the card. */
export default function ConfirmAddressNew() {
  const navigation = useNavigation();
  const store = useConfirmAddress(navigation);
  const { preSelectedFullAddress, allAddress, selectedAddress, isBtnLoading } = store;
  const { radioOptions, extraOptions } = allAddress;
  // One source is enough to continue: without a preselected address, the other addresses can still
  // be chosen, and the reverse. Only if both are missing does the retry message replace the form.
  const isEmpty = !preSelectedFullAddress && radioOptions.length === 0;

  // Also reports the page as the onboarding status, under a different name than `ConfirmAddress`,
  // so the two pages stay distinguishable in analytics.
  useFocusEffect(() => {
    analytics.event('Page_ConfirmAddressNew');
    analytics.event('Onboarding_Status', { page: 'ConfirmAddressNew' });
    store.fetchAllAddress();
  });

  // Renders one group of the shared selection. `type` says which group owns the selected row, and
  // `value` is the row number within that group. With `NEW_SELECTED` and 1, the second row of the
  // other addresses is marked, and the preselected group gets `undefined` and marks nothing.
  // Without the check on `type`, both groups could show a marked row at once.
  const choice = (label: string, type: typeof selectedAddress.type, options: readonly AddressOption[]) => (
    <RadioRows
      label={label}
      options={options.map((option) => option.label)}
      details={options.map(({ address }) => address)}
      chosen={selectedAddress.type === type ? selectedAddress.value : undefined}
      onChoose={(value) => store.handleAddressSelection({ type, value })}
    />
  );

  // Unlike on `ConfirmAddress`, Confirm is never inactive here, so `submitAddress` has to handle a
  // press without a selection. The label of the lower button depends on `extraOptions`: while it
  // still holds addresses the button offers more, and once it is empty the button offers fewer.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={store.isLoading}
      footer={
        !isEmpty && (
          <VynButton
            text="Confirm"
            type={isBtnLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            onPress={store.submitAddress}
          />
        )
      }
    >
      <CommonHeader text="Where should we send your card?" showBack={false} />
      <ScrollView contentContainerStyle={styles.page}>
        {isEmpty && <CantReadAddress onRetry={store.fetchAllAddress} />}
        {preSelectedFullAddress && (
          <AddressSection label="Your current address">
            {choice('Your current address', 'PREV_SELECTED', [preSelectedFullAddress])}
          </AddressSection>
        )}
        {radioOptions.length > 0 && (
          <AddressSection label="Other addresses">
            {choice('Other addresses', 'NEW_SELECTED', radioOptions)}
            {store.isExtra && (
              <UnderlineButton
                text={extraOptions.length > 0 ? 'Show more addresses' : 'Show fewer addresses'}
                onPress={store.handleViewMore}
              />
            )}
          </AddressSection>
        )}
        {!isEmpty && (
          <AddressDeclaration caSameAsPa={store.addressDeclaration} onChange={store.updateConsent} />
        )}
      </ScrollView>
    </Screen>
  );
}

/**
 * Puts a visible heading above a radio group. The callers give the same text to `RadioRows` as its
 * label.
 */
const AddressSection = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.section}>
    <VynText size="m" fontStyle="bold" textAlign="left">
      {label}
    </VynText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.l },
  section: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
});
