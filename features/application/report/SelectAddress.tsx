import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { addressLine } from '../../../core/helpers/addressLine';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { BasicFullScreenLoader } from '../../../ui/BasicFullScreenLoader';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type KnownAddress, readKnownAddresses } from './knownAddresses';

/** Lists the applicant's addresses at the bank. A press on an address opens it in a form, where it can be corrected. */
export default function SelectAddress() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [addresses, setAddresses] = useState<KnownAddress[] | null>(null);
  const hasNone = addresses?.length === 0;

  useEffect(() => {
    analytics.event('Page_AddressConfirm');
    readKnownAddresses().then(setAddresses, (error) => {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Getting address in select address, ${error}`);
      setAddresses([]);
    });
  }, []);
  useEffect(() => {
    // Replaces this page, so that the back button doesn't lead to an empty list.
    if (hasNone && isFocused) navigation.replace('AddNewAddress');
  }, [hasNone, isFocused, navigation]);

  if (!addresses || hasNone) return <BasicFullScreenLoader />;

  const edit = (data: KnownAddress) => {
    analytics.event('Action_AddressEdit');
    navigation.navigate('AddNewAddress', { data });
  };
  const addNew = () => {
    analytics.event('Action_AddNewAddress');
    navigation.navigate('AddNewAddress');
  };

  return (
    <ConfirmComp
      navigation={navigation}
      title="Complete Application"
      subTitle="Share your current residential address."
      headerSvgComp={<RoundIcon name="location-on" size={56} />}
      justifyContent="flex-start"
      confirmText="Add New Address"
      onConfirmPress={addNew}
      onBackPress={navigation.goBack}
    >
      <VynText size="m" style={styles.text}>
        If you have temporarily moved to a new location, please add your permanent address.
      </VynText>
      <View style={styles.list}>
        {addresses.map((address, index) => {
          const text = addressLine(Object.values(address));
          return (
            // The index makes the key unique, because the list may contain the same address twice.
            <Touchable key={`${index} ${text}`} onPress={() => edit(address)} style={styles.card}>
              <Icon name="location-on" color={THEME.waitlist_blue} />
              <VynText textAlign="left" color="primary" style={styles.address}>
                {text}
              </VynText>
              <Icon name="edit" size={18} color={THEME.text_gray} />
            </Touchable>
          );
        })}
      </View>
    </ConfirmComp>
  );
}

const styles = StyleSheet.create({
  text: { width: '80%', marginVertical: DIMENSIONS.SPACING.r, lineHeight: 22 },
  list: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 72,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  address: { flex: 1, minWidth: 0, lineHeight: 21 },
});
