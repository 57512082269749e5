/*
 * Lets the customer choose the bank account that receives the refund. The choice isn't local
 * state: a press writes it to `migrationOfferData`, `useObserved` then renders the list again, and
 * `proceed` in `useMigration` reads it from there. The accounts come from `refundAccounts`, which
 * `useMigration` refetches when the page gets the focus, so this component only starts a fetch on
 * a retry.
 */
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../../core/helpers/getMaskedNumber';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useObserved } from '../../../../core/records/observable';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { RadioMark } from '../../../../ui/forms/RadioMark';
import { QueryContent } from '../../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../../ui/placeholders/Skeleton';
import { SectionTitle } from '../../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { migrationOfferData } from '../migrationOfferData';
import { type RefundAccount, refundAccounts } from './MigrationApi';

/**
 * Both events below carry this value, which differs from the route name in `redirectTo`.
 */
const pageName = 'CheckBalanceScreen';

export function RefundBankList() {
  const navigation = useNavigation();
  const { data: bankList, hasFailed } = refundAccounts.useData();
  // Rows are matched by uid, not by object, so the mark survives a refetch that returns new
  // objects for the same accounts.
  const selectedBankUid = useObserved(() => migrationOfferData.selectedRadioBank)?.bankUid;

  const handleRadioSelected = (account: RefundAccount) => {
    const { bankUid } = account;
    EventLogger.actionEvent({ action: 'Bank_account_for_refund_selected', pageName, bankUid });
    migrationOfferData.selectedRadioBank = account;
  };
  const addAccount = () => {
    EventLogger.actionEvent({ action: 'Add_Bank_Account', pageName });
    // Forces a new choice after the customer returns. The page stays mounted under `BankAccount`,
    // and `useMigration` clears the choice only on mount, so the old account would otherwise
    // remain selected.
    migrationOfferData.selectedRadioBank = null;
    // `isNewAccount` is true for an unloaded list and for zero or one account, and false from two
    // accounts on.
    navigation.navigate('BankAccount', {
      isNewAccount: !bankList || bankList.length <= 1,
      redirectTo: 'OutstandingStatusBeforeMigration',
    });
  };
  // "Add Bank Account" is outside `QueryContent`, so it doesn't depend on whether the list could
  // be loaded.
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel="Bank account for your refund"
      style={styles.list}
    >
      <SectionTitle title="Where should we send your refund?" />
      <QueryContent
        what="your bank accounts"
        hasFailed={hasFailed}
        onRetry={refundAccounts.fetchIfNeeded}
        placeholder={!bankList && <Skeleton style={styles.waiting} />}
      >
        {bankList?.map((data) => (
          <SelectBank
            key={data.bankUid}
            data={data}
            selectedBankUid={selectedBankUid}
            handleRadioSelected={handleRadioSelected}
          />
        ))}
      </QueryContent>
      <ActionRow icon="add" title="Add Bank Account" onPress={addAccount} />
    </View>
  );
}

interface SelectBankProps {
  data: RefundAccount;
  selectedBankUid?: string;
  handleRadioSelected: (account: RefundAccount) => void;
}

/**
 * An account that isn't eligible for the refund stays in the list, but dimmed and disabled, so
 * that the customer can see it without choosing it.
 */
function SelectBank({ data, selectedBankUid, handleRadioSelected }: SelectBankProps) {
  const isChosen = data.bankUid === selectedBankUid;
  return (
    <Touchable
      role="radio"
      state={{ checked: isChosen }}
      disabled={!data.eligibleForRefund}
      onPress={() => handleRadioSelected(data)}
      style={[styles.row, !data.eligibleForRefund && styles.ineligible]}
    >
      <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2} style={styles.name}>
        {data.bankName}
      </VynText>
      {data.accountNo !== '' && (
        <VynText size="xs" color={THEME.text_body_main}>
          {getMaskedNumber(data.accountNo, { mask: 'XXXXXX' })}
        </VynText>
      )}
      <RadioMark isChosen={isChosen} />
    </Touchable>
  );
}

/**
 * `waiting` has the minimum height of a row, 56, so the skeleton takes the space of one short row.
 */
const styles = StyleSheet.create({
  list: { gap: DIMENSIONS.SPACING.sm },
  row: {
    ...PANEL_STYLE,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  waiting: { height: 56 },
  name: { flex: 1 },
  ineligible: { opacity: 0.5 },
});
