import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { palette } from '../theme/palette';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';

/** Initials and colours of banks, by the first four letters of their IFSC. */
const banks: Readonly<Record<string, { letters: string; color: string }>> = {
  utib: { letters: 'AX', color: '#8E1B4B' },
  barb: { letters: 'BB', color: '#C2410C' },
  hdfc: { letters: 'HD', color: palette.deepBlue },
  icic: { letters: 'IC', color: '#9A3412' },
  kkbk: { letters: 'KM', color: palette.red },
  punb: { letters: 'PN', color: '#831843' },
  sbin: { letters: 'SB', color: palette.blue },
  ubin: { letters: 'UB', color: '#9F1239' },
};

/** Shows the initials of the bank to which an IFSC belongs, or a general bank icon if the bank is unknown. */
export function BankLogo({ ifscCode = '', size = 40 }: { ifscCode?: string; size?: number }) {
  const key = ifscCode.slice(0, 4).toLowerCase();
  const bank = Object.hasOwn(banks, key) ? banks[key] : undefined;
  const ground = { width: size, height: size, borderRadius: size / 4 };
  return (
    <View style={[styles.logo, ground, { backgroundColor: bank?.color ?? THEME.bg_blue_tint }]}>
      {bank ? (
        <VynText size="xs" fontStyle="bold" color="white">
          {bank.letters}
        </VynText>
      ) : (
        <Icon name="account-balance" size={size / 2} color={THEME.waitlist_blue} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ logo: { alignItems: 'center', justifyContent: 'center' } });
