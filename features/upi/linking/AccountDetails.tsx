/*
 * Shows an account's bank name, masked number and type, followed by the refusal if there is one.
 * The fields are looked up by name on a plain object, so the same component serves a bare account
 * and one that is wrapped with its UPI ID.
 */
import { StyleSheet, View } from 'react-native';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Formats an account type: "SAVINGS" → "Savings Account". Returns "" if the type is unknown. */
function getAccountText(type?: string): string {
  if (!type) return '';
  // The special cases must come before the general rule, which would turn "CREDIT" into "Credit
  // Account".
  if (type === 'CREDIT') return 'RuPay Credit Card';
  if (type.includes('LITE')) return 'UPI Lite';
  // "CURRENT" becomes "current" and then "Current Account".
  const kind = type.toLowerCase();
  return `${kind.replace(/^./, (first) => first.toUpperCase())} Account`;
}

interface AccountDetailsProps {
  /** An account, or a `VpaAccount`, which contains an account and its UPI ID. */
  account: object;
  numberOfLines?: number;
  textColor?: string;
  /** Reason why the account can't be chosen. */
  refusal?: string;
}

export function AccountDetails({
  account,
  numberOfLines = 2,
  textColor = THEME.text_black,
  refusal,
}: AccountDetailsProps) {
  // A wrapped account is unwrapped here. If the lookup finds nothing under `account`, the object
  // is itself the account.
  const own = objectAt('account', account) ?? account;
  // Without `as const`, "left" would have the type string.
  const text = { color: textColor, textAlign: 'left' } as const;
  return (
    <View style={styles.column}>
      <VynText {...text} fontStyle="bold" numberOfLines={numberOfLines}>
        {stringAt('bankName', own)}
      </VynText>
      <VynText {...text} size="xxs">
        {stringAt('maskedAccountNumber', own)}
      </VynText>
      <VynText {...text} size="xxs" fontStyle="semiBold" style={styles.next}>
        {getAccountText(stringAt('type', own))}
      </VynText>
      {refusal ? (
        <View style={[styles.refusal, styles.next]}>
          <Icon name="info" size={14} color={THEME.text_error} />
          <VynText size="xxs" color="error" textAlign="left">
            {refusal}
          </VynText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `flexShrink` lets a long bank name give way to the element at the end of the row.
 */
const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: 2 },
  next: { marginTop: 4 },
  refusal: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
