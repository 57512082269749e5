import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { hiddenNumber, resultOf } from './refundAccounts';

const texts = {
  NameMismatched: 'Name on the account did not match',
  VerificationFailed: 'Something went wrong, we could not deposit ₹1 to your bank account',
  Default: 'Failed to add account',
};

function failureOf({ status, nameMismatched }: ReturnType<typeof resultOf>): string {
  if (nameMismatched) return texts.NameMismatched;
  return status ? texts.Default : texts.VerificationFailed;
}

/** Whether the account is the customer's, as the rupee that was sent there has shown. */
export default function VerificationScreen() {
  const navigation = useNavigation();
  const message = resultOf(useParams('VerificationScreen')?.message);
  const isProved = message.status && message.nameMatched;
  const title = isProved ? 'Bank Account Verified Successfully' : failureOf(message);

  const goOn = () => {
    EventLogger.actionEvent({ action: 'Continue', pageName: 'VerificationScreen' });
    // Opened without a result it knows no account that has failed.
    if (isProved || !message.accountNo) navigation.navigate('DeleteAccountInitiate');
    else navigation.navigate('FDClosure', { bankAccount: message });
  };

  return (
    <Screen navigation={navigation} hasSafeArea>
      <View style={styles.middle}>
        <StatusMark isGood={isProved} />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        {title !== texts.VerificationFailed && (
          <VynText color={THEME.text_body_main}>We have deposited ₹1 to your account</VynText>
        )}
        <VynText fontStyle="semiBold">{hiddenNumber(message.accountNo)}</VynText>
      </View>
      <View style={styles.button}>
        <VynButton
          text="Continue"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={goOn}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
  },
  button: { alignSelf: 'center', marginBottom: DIMENSIONS.SPACING.l },
});
