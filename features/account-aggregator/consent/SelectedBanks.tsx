import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BankPicture } from '../banks/BankPicture';
import { sentenceCase } from '../finvu/consentTexts';
import type { LinkedAccount } from '../finvu/SessionData';
import { Folded } from './Folded';
import type { BankGroup } from './groupByBank';

/** All that is shared, bank by bank. */
export const SelectedBanks = ({ userLinkedAccounts }: { userLinkedAccounts: readonly BankGroup[] }) => (
  <View>
    <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
      Selected Banks
    </VynText>
    {userLinkedAccounts.map((bank) => (
      <SelectedBank key={bank.fipId} bankData={bank} />
    ))}
  </View>
);

const SelectedBank = ({ bankData: { bankName, bankLogo, accountList } }: { bankData: BankGroup }) => (
  <Folded
    line={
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
    }
  >
    <View style={styles.accounts}>
      {accountList.map((account, place) => (
        <SelectedAccount key={account.accRefNumber ?? place} {...account} />
      ))}
    </View>
  </Folded>
);

const SelectedAccount = ({ accType, maskedAccNumber = '' }: LinkedAccount) => (
  <View style={styles.account}>
    <View style={styles.branch} />
    <View style={styles.ball} />
    <VynText size="xxs" fontStyle="bold" textAlign="left" numberOfLines={1} style={styles.texts}>
      {accType ? `${sentenceCase(accType)} Account` : ''}
    </VynText>
    <VynText size="xxxs">{`A/C: ${maskedAccNumber}`}</VynText>
  </View>
);

const LINE_WIDTH = 1.5;
const LINE_BALL = 6;
const styles = StyleSheet.create({
  bank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  texts: { flex: 1 },
  // From the middle of the bank's picture down to its accounts.
  accounts: { marginLeft: 20, borderLeftWidth: LINE_WIDTH, borderColor: THEME.bg_less_prone },
  account: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  branch: { width: 12, height: LINE_WIDTH, backgroundColor: THEME.bg_less_prone },
  ball: {
    width: LINE_BALL,
    height: LINE_BALL,
    borderRadius: LINE_BALL / 2,
    marginRight: DIMENSIONS.SPACING.sm,
    backgroundColor: THEME.bg_less_prone,
  },
});
