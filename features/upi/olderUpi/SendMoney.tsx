/*
 * Checks a payee by UPI ID before the customer can pay. The ID comes from the route params, in
 * which case it is checked as soon as the page opens, or from the field and the "Proceed" button.
 * Both ways call the same `check` from `usePayeeCheck`, whose `hindrance` opens the sheet.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { isUpiId } from '../../../core/validators/isUpiId';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { InputField } from '../../../ui/forms/InputField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HindranceSheet } from './HindranceSheet';
import { RecentMerchants } from './RecentMerchants';
import { usePayeeCheck } from './usePayeeCheck';

/** Pays a typed UPI ID or a recently paid payee. */
export default function SendMoney() {
  const navigation = useNavigation();
  const { payeeUpiId: given = '' } = useParams('SendMoney') ?? {};
  // The param is only the starting value, so the customer can edit it after a failed check.
  const [payeeUpiId, setPayeeUpiId] = useState(given);
  const { isChecking, hindrance, check, close } = usePayeeCheck(navigation);
  // Spaces around the ID are dropped for both the validation and the check, but stay visible in
  // the field.
  const payeeVpa = payeeUpiId.trim();

  // The ref keeps the function of the first render, so the effect can call it without listing
  // `check` as a dependency. Otherwise a new `check` could start the same check again.
  const checkGiven = useRef(() => {
    if (given) check({ payeeVpa: given });
  });
  useEffect(() => checkGiven.current(), []);

  const isEntered = isUpiId(payeeVpa);
  // Applies only to a valid ID. With an invalid one, the button is inactive even during a check.
  const active = isChecking ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE;
  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Proceed"
          type={isEntered ? active : VynButtonTypes.INACTIVE}
          onPress={() => check({ payeeVpa })}
        />
      }
    >
      <CommonHeader text="Pay by UPI ID" onBackPress={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <InputField
          label="UPI ID"
          placeholder="name@bank"
          autoCapitalize="none"
          keyboardType="email-address"
          value={payeeUpiId}
          disabled={isChecking}
          setValue={setPayeeUpiId}
        />
        <VynText size="s" fontStyle="bold" textAlign="left">
          Recent Merchants
        </VynText>
        <View style={styles.faces}>
          <RecentMerchants />
        </View>
      </ScrollView>
      <HindranceSheet hindrance={hindrance} onClose={close} />
    </Screen>
  );
}

/**
 * `faces` wraps because `RecentMerchants` is used here without `most` and may fill more than one
 * row.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  faces: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
});
