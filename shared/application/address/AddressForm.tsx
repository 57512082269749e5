/*
 * Draws the address form from state that its caller owns: `address` comes from `useAddressForm`
 * and carries the field values, their setter, the score and the state of the low-score sheet.
 * Typing goes through `setValue`, and the new values come back through `form` on the next render.
 * The form doesn't judge or send the address itself; a press on the button goes to `onConfirm`.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Footer } from '../../../ui/Footer';
import { FormHeader } from '../../../ui/forms/FormHeader';
import { FormScroll, type FormScrollHandle } from '../../../ui/forms/FormScroll';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { fieldOf } from '../kit/fieldOf';
import { LowAddressScoreModal } from '../kit/LowAddressScoreModal';
import { ScoreIndicator } from './ScoreIndicator';
import type { useAddressForm } from './useAddressForm';

const line = { maxLength: 40, showMaxLength: true } as const;
/**
 * The order here is the order on the page. `as const` keeps each `type` as a literal, so it can
 * serve as the key that `fieldOf` looks up in the form. What `fieldOf` returns is spread after
 * these settings and wins if both have the same prop.
 */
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

interface AddressFormProps {
  address: ReturnType<typeof useAddressForm>;
  isLoading?: boolean;
  onBackPress: () => void;
  onConfirm: () => void;
  /**
   * Called when the applicant doesn't want to improve an address with a low score. The default only closes the bottom
   * sheet.
   */
  onMaybeLater?: () => void;
  /** Content between the fields and the button. */
  children?: ReactNode;
}

/** Form for the delivery address of the card. It shows a score for the quality of the address. */
export function AddressForm({
  address,
  isLoading = false,
  onBackPress,
  onConfirm,
  onMaybeLater = address.lowScore.closeModal,
  children,
}: AddressFormProps) {
  // A caller's `onMaybeLater` replaces `closeModal` as the sheet's handler, so that caller must
  // close the sheet itself if it should go away.
  const { form, setValue, addressScore, lowScore } = address;
  const page = useRef<FormScrollHandle>(null);
  return (
    <AboveKeyboard style={styles.fill}>
      <FormScroll ref={page} contentContainerStyle={styles.page}>
        <FormHeader
          header="Current Address for Card Delivery"
          logo={<RoundIcon name="location-on" size={56} />}
          onBackPress={onBackPress}
        />
        <ScoreIndicator score={addressScore} />
        <View>
          {fields.map((field) => (
            <InputContainer key={field.type} {...field} {...fieldOf(form, field.type)} setValue={setValue} />
          ))}
        </View>
        {children}
      </FormScroll>
      <Footer>
        <VynButton
          text="Confirm"
          type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={() => {
            // Must run before `showFault`, so that faults which it records at once are already
            // there. Work that it only starts, such as a request, isn't awaited.
            onConfirm();
            page.current?.showFault();
          }}
        />
      </Footer>
      <LowAddressScoreModal {...lowScore} onPressHandler={onMaybeLater} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
});
