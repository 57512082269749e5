/*
 * Explains a failed FD payment and offers a retry or a change of bank account. The route parameter
 * `screen` selects a reason, and the session's first bank account supplies the bank name and the
 * account number for its text. If no reason matches, the page shows a toast, goes back and renders
 * nothing.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { idAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Message } from '../../../ui/Message';
import { Screen } from '../../../ui/Screen';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface Reason {
  title: string;
  icon: IconName;
  /** Returns the text in two parts. The page shows the account number between them. */
  detail: (bank: string) => [before: string, after: string];
}

/**
 * The keys are the accepted values of the route parameter `screen`. They are case-sensitive, so a
 * renamed key makes the page close with a toast for callers that still send the old one.
 */
const reasons: Readonly<Record<string, Reason>> = {
  differentBankAccount: {
    title: 'Looks like you tried paying through a different bank account',
    icon: 'swap-vert',
    // The second part is empty, because this sentence ends with the account number.
    detail: (bank) => [`Proceed for payment for FD using already verified ${bank} A/C `, ''],
  },
  NetbankingError: {
    title: 'Looks like your payment didn’t go through NetBanking',
    icon: 'account-balance',
    detail: (bank) => [`Please use your ${bank} A/C `, ' for payment. Do not use any other account.'],
  },
  UpiError: {
    title: 'Looks like your payment didn’t go through UPI',
    icon: 'flash-on',
    detail: (bank) => [`Your UPI should be linked to ${bank} A/C `, '. Do not use any other account.'],
  },
  noSufficientFunds: {
    title: 'Looks like your account doesn’t have sufficient funds for FD',
    icon: 'warning',
    detail: (bank) => [`Please credit your ${bank} A/C `, ' with sufficient funds & try again'],
  },
};

/** Explains why a payment for the fixed deposit (FD) failed, for example because it came from another bank account. */
export default function FDPaymentFailed() {
  const navigation = useNavigation();
  const screen = useParams('FDPaymentFailed')?.screen ?? '';
  // `Object.hasOwn` ignores inherited properties. With a plain lookup, a value such as `toString`
  // would return a function instead of a reason. A missing parameter becomes an empty string,
  // which matches no key.
  const reason = Object.hasOwn(reasons, screen) ? reasons[screen] : undefined;
  const account = useSession((data) => data.fdBankDetails[0]);
  // The toast and the navigation are side effects, so they run after the render. The reasons are
  // constants outside the component, so a new render with the same parameter doesn't repeat them.
  useEffect(() => {
    if (reason) return;
    toast.show('Error Occurred', 'long');
    navigation.goBack();
  }, [reason, navigation]);
  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render.
  if (!reason) return null;

  const { title, icon, detail } = reason;
  const number = idAt('accountNumber', account);
  // Without a bank name, the text for `NetbankingError` begins "Please use your Bank A/C". The
  // masked number goes between the two parts, and is left out if the account has none.
  const [before, after] = detail(idAt('bankName', account) ?? 'Bank');
  return (
    <Screen
      navigation={navigation}
      footer={
        <>
          <VynButton
            text="Retry Payment"
            onPress={() => navigation.navigate('FDCreation', { status: 'CREATE' })}
          />
          <UnderlineButton
            text="Want to change Bank Account"
            onPress={() => navigation.navigate('BankAccount')}
          />
        </>
      }
    >
      <CommonHeader text="" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.middle}>
        <Message
          picture={
            <RoundIcon name={icon} size={112} color={palette.amber} backgroundColor={palette.amberTint} />
          }
          title="Oops!"
          paragraphs={[title]}
        >
          <View style={styles.detail}>
            <VynText fontStyle="semiBold" style={styles.text}>
              {before}
              {number && (
                <VynText fontStyle="semiBold" color="primary" style={styles.chip}>
                  {`\u00a0\u00a0${getMaskedNumber(number)}\u00a0\u00a0`}
                </VynText>
              )}
              {after}
            </VynText>
          </View>
        </Message>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
  detail: { width: SCREEN_WIDTH * 0.8 },
  text: { lineHeight: 24 },
  chip: { backgroundColor: THEME.bg_blue_tint },
});
