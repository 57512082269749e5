/*
 * Offers two ways on after a refused location: retry it, or have the card sent to the main card
 * holder. The route's params are split for this. The primaryCardholderDetails feed the address
 * panel and the Next button, while the rest describes the problem and goes to both LocationNotice
 * and useLocationRetry. Next posts through useDelivery, and its isSaving flag puts the notice into
 * its loading state.
 */
import { StyleSheet, View } from 'react-native';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { addressLine } from '../../../core/helpers/addressLine';
import { stringAt } from '../../../core/helpers/lookups';
import { useParams } from '../../../core/navigation/useParams';
import { LocationNotice } from '../../../shared/application/city/LocationNotice';
import { useLocationRetry } from '../../../shared/application/city/useLocationRetry';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { addressIn, type PrimaryAddress } from './familyAddresses';
import { useDelivery } from './useDelivery';

/**
 * The check on pinCode protects the closing full stop. A pin code of 560001 becomes "560001.", but
 * a missing one stays falsy instead of turning into the text "undefined.".
 */
const textOf = ({ line1, line2, line3, city, state, pinCode }: PrimaryAddress): string =>
  addressLine([line1, line2, line3, city, state, pinCode && `${pinCode}.`]);

/**
 * Tells the family member why the backend didn't accept their phone's location. The card can be sent to the main card
 * holder's address instead.
 */
export default function FamilyLocationNotServiceable() {
  // The empty object keeps this from throwing if the page is opened without params. The details
  // are then undefined and problem has no entries.
  const { primaryCardholderDetails, ...problem } = useParams('FamilyLocationMisMatch') ?? {};
  const retry = useLocationRetry(problem);
  // This page has no error view of its own as FamilyAddressSelection does, so a failed save is
  // reported through a toast.
  const { isSaving, postFamilyAddress } = useDelivery({
    refusal: 'Please Input Address of pre selected city',
    onFailure: showStandardErrorToast,
  });

  const address = addressIn(primaryCardholderDetails);
  // Either name can be missing. The sentence above the panel then says "the main card holder" in
  // place of the first name, and the panel's name line drops the missing part before joining, so
  // no stray space is left.
  const [firstName, lastName] = ['firstName', 'lastName'].map((key) =>
    stringAt(key, primaryCardholderDetails),
  );
  const submitDetails = () => {
    // Without an address the four fields are undefined, and the destructuring doesn't throw. Next
    // has its active type only if both line1 and pinCode are filled; line2 and line3 may be empty.
    const { line1, line2, line3, pinCode } = address ?? {};
    // The flag is fixed to true, because Next on this page stands for nothing but the main card
    // holder's address.
    postFamilyAddress({ line1, line2, line3, pinCode, addressSameAsPrimaryCardholder: true });
  };

  return (
    <LocationNotice
      {...problem}
      isLoading={isSaving}
      footer={
        <View style={styles.buttons}>
          <VynButton text="Retry" {...tinted} width={VynButtonWidthSize.SMALL} onPress={retry} />
          <VynButton
            text="Next"
            type={address?.line1 && address.pinCode ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            width={VynButtonWidthSize.SMALL}
            onPress={submitDetails}
          />
        </View>
      }
    >
      {address && (
        <>
          <VynText size="s" color={THEME.text_body_main} style={styles.text}>
            {`Or your Quorvel will be sent to ${firstName ?? 'the main card holder'}’s address`}
          </VynText>
          <View style={styles.card}>
            <VynText fontStyle="bold" textAlign="left">
              {[firstName, lastName].filter(Boolean).join(' ')}
            </VynText>
            <VynText color={THEME.text_body_main} textAlign="left" numberOfLines={2} style={styles.address}>
              {textOf(address)}
            </VynText>
          </View>
        </>
      )}
    </LocationNotice>
  );
}

const styles = StyleSheet.create({
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 24 },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  address: { lineHeight: 20 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: DIMENSIONS.CONTAINER_WIDTH,
  },
});
