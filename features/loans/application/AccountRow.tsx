/*
 * Draws one selectable account as a radio button with a logo, a name and a second line. The row
 * keeps no state: the parent says whether it is chosen and reacts to the press. Choosing a bank
 * account replaces the second line with a block of details, while a UPI ID looks the same apart
 * from its mark and colours.
 */
import { StyleSheet, View } from 'react-native';
import type { SavedAccount } from '../../../shared/bank-verification/savedAccounts';
import { BankLogo } from '../../../ui/branding/BankLogo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { bankAccNumberOf } from './LoanTerms';

interface AccountRowProps {
  account: SavedAccount;
  /**
   * Comes from the parent, which has to make sure that at most one row in the group is chosen.
   */
  isChosen: boolean;
  onPress: () => void;
}

/** Shows a bank account or UPI ID in the list. The selected bank account also shows its holder's name and IFSC. */
export function AccountRow({ account, isChosen, onPress }: AccountRowProps) {
  // The default name only replaces undefined; a null would come through as it is.
  const { bankVpa, bankName = 'Bank account', accountHolderName, ifscCode } = account;
  // A UPI ID has no holder or IFSC to unfold here, so it keeps its short form. When this is true
  // the account number moves from the second line into the details and is not shown twice.
  const showsDetails = isChosen && !bankVpa;
  return (
    <Touchable
      role="radio"
      state={{ checked: isChosen }}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <View style={styles.line}>
        {bankVpa ? <RoundIcon name="person" size={44} /> : <BankLogo ifscCode={ifscCode} />}
        <View style={styles.texts}>
          <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
            {bankVpa ? 'UPI' : bankName}
          </VynText>
          {!showsDetails && (
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left" numberOfLines={1}>
              {bankVpa ?? bankAccNumberOf(account)}
            </VynText>
          )}
        </View>
        <RadioMark isChosen={isChosen} />
      </View>
      {showsDetails && (
        <>
          <View style={styles.line}>
            <Detail label="Name Surname" text={accountHolderName} />
            <Detail label="IFSC code" text={ifscCode} />
          </View>
          <View style={styles.line}>
            <Detail label="Account Number" text={bankAccNumberOf(account)} />
            <Detail label="MICR" text="XXXXXXXXXX" />
          </View>
        </>
      )}
    </Touchable>
  );
}

/**
 * Shows a dash for a missing value, so that the label keeps its place and the columns stay
 * aligned. An empty string is not replaced.
 */
const Detail = ({ label, text }: { label: string; text: string | undefined }) => (
  <View style={styles.texts}>
    <VynText size="xs" fontStyle="semiBold" textAlign="left" numberOfLines={2}>
      {text ?? '–'}
    </VynText>
    <VynText size="xxxs" color={THEME.text_body_main} textAlign="left">
      {label}
    </VynText>
  </View>
);

/**
 * `chosen` is applied after `row` and overrides its border colour. The border width stays the
 * same, so choosing a row does not shift its content.
 */
const styles = StyleSheet.create({
  row: {
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
