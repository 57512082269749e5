/*
 * Shows a bank account as a row: the logo, then the name above the masked number, then the
 * caller's content. It handles no taps itself, so selection has to come from the children or a
 * parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { BankLogo } from '../../../ui/branding/BankLogo';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BankAccountRowProps {
  ifscCode?: string;
  bankName?: string;
  /**
   * Full number, masked here before display. If undefined, only the name is shown.
   */
  accountNumber?: string;
  /** Text that replaces the hidden first digits of the account number. */
  mask?: string;
  /**
   * Dims the whole row to half opacity, including the children, but doesn't disable them.
   */
  isInactive?: boolean;
  /** Content at the end of the row, such as a radio button. */
  children?: ReactNode;
}

export const BankAccountRow = ({
  ifscCode,
  bankName = 'Bank account',
  accountNumber,
  mask = 'xxxx',
  isInactive = false,
  children,
}: BankAccountRowProps) => (
  <View style={[styles.row, isInactive && styles.inactive]}>
    <BankLogo ifscCode={ifscCode} />
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {bankName}
      </VynText>
      {accountNumber && (
        <VynText size="xs" color={THEME.text_body_main} textAlign="left">
          {getMaskedNumber(accountNumber, { mask })}
        </VynText>
      )}
    </View>
    {children}
  </View>
);

/**
 * `texts` takes the free width, which pushes the children to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  inactive: { opacity: 0.5 },
  texts: { flex: 1 },
});
