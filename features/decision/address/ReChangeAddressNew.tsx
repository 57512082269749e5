import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { FormHeader } from '../../../ui/forms/FormHeader';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { ScoreIndicator } from '../../application/address/ScoreIndicator';
import { LowAddressScoreModal } from '../../application/kit/LowAddressScoreModal';
import { useNewAddress } from './useNewAddress';

const line = { maxLength: 40, showMaxLength: true } as const;
const fields = [
  {
    type: 'line1',
    label: 'House No, Flat No, Building Name, Society',
    exampleText: '(Ex. Flat no 509, Building no. C, Mount Mary apartment)',
    ...line,
  },
  {
    type: 'line2',
    label: 'Area, Colony, Street, Sector',
    exampleText: '(Ex. Rebello Road, Bandra West)',
    ...line,
  },
  {
    type: 'line3',
    label: 'Landmark e.g. near Apollo Hospital',
    exampleText: '(Write name of Kirana shop, Medical, Hospital, etc near your home.)',
    ...line,
  },
  { type: 'pinCode', label: 'Pincode', keyboardType: 'number-pad', maxLength: 6 },
] as const;

/** Takes another address for the card. One of low quality isn't sent. */
export default function ReChangeAddressNew() {
  const navigation = useNavigation();
  const { form, setValue, addressScore, isLoading, onConfirmBtnPress, lowScore } = useNewAddress(navigation);

  useFocusEffect(() =>
    EventLogger.pageEvent({ pageName: 'Page_ReChangeAddressNew', fileName: 'ReChangeAddressNew' }),
  );

  return (
    <Screen navigation={navigation} hasSafeArea>
      <AboveKeyboard style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <FormHeader
            header="Current Address for Card Delivery"
            logo={<RoundIcon name="location-on" size={56} />}
            onBackPress={navigation.goBack}
          />
          <ScoreIndicator score={addressScore} />
          <View>
            {fields.map((field) => (
              <InputContainer
                key={field.type}
                {...field}
                value={form[field.type]}
                isError={form[`${field.type}Error`]}
                errMsg={form[`${field.type}ErrorMsg`]}
                setValue={setValue}
              />
            ))}
          </View>
          <VynButton
            text="Confirm"
            type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={onConfirmBtnPress}
          />
        </ScrollView>
      </AboveKeyboard>
      <LowAddressScoreModal {...lowScore} onPressHandler={lowScore.closeModal} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
});
