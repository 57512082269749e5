/*
 * Draws each bank with its accounts as a small tree, with one checkbox row per account. It holds
 * no selection state: `isShared` and `onToggle` are passed down from the page to the rows, and a
 * press travels back up the same way, after which the page renders the new ticks.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BankPicture } from '../banks/BankPicture';
import { sentenceCase } from '../finvu/consentTexts';
import type { LinkedAccount } from '../finvu/SessionData';
import type { BankGroup } from './groupByBank';

/**
 * Both functions take the whole account, so that the page alone decides how accounts are
 * identified.
 */
interface Choice {
  isShared: (account: LinkedAccount) => boolean;
  onToggle: (account: LinkedAccount) => void;
}

/** Lists the accounts that the customer can share, grouped by bank. Each account can be deselected. */
export const SelectedBanks = ({ banks, ...choice }: Choice & { banks: readonly BankGroup[] }) => (
  <View>
    <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
      Selected Banks
    </VynText>
    {banks.map((bank) => (
      <SelectedBank key={bank.fipId} bank={bank} {...choice} />
    ))}
  </View>
);

/**
 * The number below the bank's name counts the listed accounts, whether ticked or not: one gives "1
 * Account", two give "2 Accounts". The row key falls back to the position in the list for accounts
 * without a reference number.
 */
const SelectedBank = ({
  bank: { bankName, bankLogo, accountList },
  isShared,
  onToggle,
}: Choice & { bank: BankGroup }) => (
  <View>
    <View style={styles.bank}>
      <BankPicture logo={bankLogo} size={40} />
      <View style={styles.texts}>
        <VynText fontStyle="medium" textAlign="left" numberOfLines={1}>
          {bankName}
        </VynText>
        <VynText size="xxs" color="inactive" textAlign="left">
          {`${accountList.length} Account${accountList.length > 1 ? 's' : ''}`}
        </VynText>
      </View>
    </View>
    <View style={styles.accounts}>
      {accountList.map((account, place) => (
        <SelectedAccount
          key={account.accRefNumber ?? place}
          account={account}
          isChecked={isShared(account)}
          onPress={() => onToggle(account)}
        />
      ))}
    </View>
  </View>
);

interface SelectedAccountProps {
  account: LinkedAccount;
  isChecked: boolean;
  onPress: () => void;
}

/**
 * The entire row is the checkbox for screen readers and for touch, while `CheckBox` just draws the
 * tick. The tests find the rows by this role.
 */
const SelectedAccount = ({
  account: { accType, maskedAccNumber = '' },
  isChecked,
  onPress,
}: SelectedAccountProps) => (
  <Touchable role="checkbox" state={{ checked: isChecked }} onPress={onPress} style={styles.account}>
    <View style={styles.branch} />
    <View style={styles.ball} />
    <View style={styles.texts}>
      <VynText size="xxs" fontStyle="bold" textAlign="left" numberOfLines={1}>
        {accType ? `${sentenceCase(accType)} Account` : ''}
      </VynText>
      <VynText size="xxxs" textAlign="left">{`A/C: ${maskedAccNumber}`}</VynText>
    </View>
    <CheckBox isChecked={isChecked} checkType="CHECK" hasBorder />
  </Touchable>
);

const LINE_WIDTH = 1.5;
const LINE_BALL = 6;
/**
 * The 20 in `accounts` is half of the logo's size of 40, which puts the vertical line below the
 * logo's centre. Change both together.
 */
const styles = StyleSheet.create({
  bank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  texts: { flex: 1 },
  // Vertical line that connects the bank's logo with its accounts.
  accounts: { marginLeft: 20, borderLeftWidth: LINE_WIDTH, borderColor: THEME.bg_less_prone },
  account: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  branch: { width: 12, height: LINE_WIDTH, backgroundColor: THEME.bg_less_prone },
  ball: {
    width: LINE_BALL,
    height: LINE_BALL,
    borderRadius: LINE_BALL / 2,
    marginRight: DIMENSIONS.SPACING.sm,
    backgroundColor: THEME.bg_less_prone,
  },
});
