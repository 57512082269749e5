import { View } from 'react-native';
import { recordAt, textAt } from '../../../core/helpers/lookups';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** "Savings Account"; nothing for an account that doesn't say. */
export function getAccountText(type?: string): string {
  if (!type) return '';
  if (type === 'CREDIT') return 'RuPay Credit Card';
  if (type.includes('LITE')) return 'UPI Lite';
  const kind = type.toLowerCase();
  return `${kind.replace(/^./, (first) => first.toUpperCase())} Account`;
}

interface AccountDetailsProps {
  /** The account, or the record of a UPI ID that holds it. */
  account: object;
  numberOfLines?: number;
  textColor?: string;
}

/** Which bank, which account, and of what kind. */
export function AccountDetails({
  account,
  numberOfLines = 2,
  textColor = THEME.text_black,
}: AccountDetailsProps) {
  const own = recordAt('account', account) ?? account;
  const text = { color: textColor, textAlign: 'left' } as const;
  return (
    <View style={{ flexShrink: 1, gap: 2 }}>
      <VynText {...text} fontStyle="bold" numberOfLines={numberOfLines}>
        {textAt('bankName', own)}
      </VynText>
      <VynText {...text} size="xxs">
        {textAt('maskedAccountNumber', own)}
      </VynText>
      <VynText {...text} size="xxs" fontStyle="semiBold" style={{ marginTop: 4 }}>
        {getAccountText(textAt('type', own))}
      </VynText>
    </View>
  );
}
