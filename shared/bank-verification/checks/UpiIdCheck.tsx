/*
 * Collects a UPI ID, has its owner verified and swaps the form for a result page once there is a
 * finding. Pressing Continue hands a callback to `useAccountCheck`, which runs it and stores the
 * finding it returns. The callback turns a finished penny drop or an HTTP 412 into a finding. For
 * other failures it returns undefined, so the form stays open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isUpiId } from '../../../core/validators/isUpiId';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { InputField } from '../../../ui/forms/InputField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type PennyDrop, receiptOf } from '../pennyDrop';
import { proveUpiId } from '../proveUpiId';
import { type AccountCheckProps, WHAT_HAPPENS } from './AccountCheck';
import { CheckResultPage, type Finding } from './CheckResultPage';
import { showCheckErrorToast, useAccountCheck } from './useAccountCheck';

/**
 * `status` decides first, and the name matters only when it is false. For example, `status: false`
 * with `nameMatched: true` gives "failed", while both false gives "otherName" along with the
 * holder's name.
 */
function findingOf(drop: PennyDrop): Finding {
  const { status, nameMatched, accountHolderName } = drop;
  if (status) return { result: 'verified', accountHolderName, receipt: receiptOf(drop) };
  return nameMatched ? { result: 'failed' } : { result: 'otherName', accountHolderName };
}

/** Lets the customer enter a UPI ID, verifies who owns the UPI ID, and shows the result. */
export function UpiIdCheck(props: AccountCheckProps) {
  const { title, feature, landlordId, log, isListed } = props;
  const navigation = useNavigation();
  const [vpa, setVpa] = useState('');
  const [isRejected, setIsRejected] = useState(false);
  const { isBusy, finding, check, goOn } = useAccountCheck(props);

  const enter = (text: string) => {
    setVpa(text);
    setIsRejected(false);
  };
  // Only status 412 leads to a result page. Status 400 marks the field itself, and other errors
  // become a toast.
  const failureOf = (error: unknown): Finding | undefined => {
    const status = httpStatusOf(error);
    if (status === 412) return { result: 'locked' };
    if (status === 400) setIsRejected(true);
    else showCheckErrorToast(error);
    return undefined;
  };

  const verify = () => {
    log('verify');
    check(async () => {
      const upiId = vpa.trim();
      try {
        const drop = await proveUpiId({ vpa: upiId, feature, id: landlordId }, () => isListed(upiId));
        // Undefined means that the outcome is unknown and `sendRupee` has already shown a message.
        // The typed UPI ID stays in the field, so pressing Continue again asks about the same ID.
        if (!drop) return undefined;
        const found = findingOf(drop);
        log(found.result);
        setVpa('');
        return found;
      } catch (error) {
        // An expired session ends the check without a toast from here and leaves the entered text
        // untouched.
        if (isSessionExpired(error)) return undefined;
        setVpa('');
        return failureOf(error);
      }
    });
  };

  if (finding)
    return <CheckResultPage {...finding} what="UPI ID" isOwn={landlordId === undefined} onPress={goOn} />;
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Continue"
          type={isUpiId(vpa) ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={verify}
        />
      }
    >
      <CommonHeader text={title} onBackPress={navigation.goBack} />
      <ScrollView
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      >
        <VynText color={THEME.text_body_main}>{WHAT_HAPPENS}</VynText>
        <InputField
          label="Enter UPI ID"
          keyboardType="email-address"
          autoCapitalize="none"
          autoFocus
          value={vpa}
          setValue={enter}
          isError={isRejected}
          errMsg="Unverified UPI ID"
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.l },
});
