/*
 * Draws the page on which a UPI number is chosen, checked and then created, with all its state in
 * the useUPINumberActivation store. One button serves both steps: it runs `check` until
 * `isAvailable` is true, and `create` after that. Availability also brings up the consent box and
 * the sentence that repeats the number. The typed number is entered in a child that shares the
 * store, so it isn't passed through here.
 */
import { StyleSheet, View } from 'react-native';
import { type NumberKind, useUPINumberActivation } from '../../../shared/upi/useUPINumberActivation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { NumberSelector } from './NumberSelector';
import { RandomInputContainer } from './RandomInputContainer';

/** Lets the customer choose a UPI number to receive payments: their mobile number or another number. */
export function NumberChooser() {
  const { selected, mobileNumber, number, vpa, isChecking, isAvailable, isChecked, error } =
    useUPINumberActivation();
  const { select, accept, check, create } = useUPINumberActivation.getState();
  // The store holds one result for the current choice, not one for each row. `isAvailable` and
  // `error` therefore go to the selected row alone: with RANDOM selected and an error set, the
  // mobile number's row gets false and an empty string. Both rows are disabled during a check, so
  // that the answer can't land on another choice.
  const rowOf = (id: NumberKind) => ({
    isSelected: selected === id,
    isAvailable: selected === id && isAvailable,
    error: selected === id ? error : '',
    disabled: isChecking,
    onSelect: () => select(id),
  });
  // Must follow the same rule as the row that is selected, or the customer would confirm a
  // different number from the one checked.
  const chosen = selected === 'MOBILE_NUMBER' ? mobileNumber : number.value;
  // True between a successful check and the customer's consent, which draws Create as inactive.
  // Before the check it is false, so Confirm is active although the box isn't shown yet. A running
  // check comes first and shows the loading button in either case.
  const waitsForConsent = isAvailable && !isChecked;
  return (
    <View style={styles.column}>
      <SheetScroll
        footer={
          <View style={styles.footer}>
            {isAvailable && (
              <CheckBoxContainer
                text="I agree that anyone who knows this number can see my name and send me money"
                isChecked={isChecked}
                onChecked={accept}
              />
            )}
            <VynButton
              text={isAvailable ? 'Create' : 'Confirm'}
              loadingText="Checking Availability"
              type={
                isChecking
                  ? VynButtonTypes.LOADING
                  : waitsForConsent
                    ? VynButtonTypes.INACTIVE
                    : VynButtonTypes.ACTIVE
              }
              width={VynButtonWidthSize.LARGE}
              onPress={isAvailable ? create : check}
            />
          </View>
        }
      >
        <View style={styles.column}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            Set up UPI Number
          </VynText>
          <View accessibilityRole="radiogroup" style={styles.column}>
            <NumberSelector {...rowOf('MOBILE_NUMBER')} header="Mobile Number" subHeader={mobileNumber} />
            <NumberSelector {...rowOf('RANDOM')} header="Your Preferred Number">
              <RandomInputContainer />
            </NumberSelector>
          </View>
          {isAvailable && (
            <View style={styles.confirm}>
              <VynText fontStyle="bold" textAlign="left">
                Please confirm {chosen} as a UPI Number
              </VynText>
              <VynText size="xxs" color="inactive" textAlign="left">
                You can receive money using this UPI Number in your bank linked with UPI ID {vpa}
              </VynText>
            </View>
          )}
        </View>
      </SheetScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: DIMENSIONS.SPACING.s },
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  confirm: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s },
});
