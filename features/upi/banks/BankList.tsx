/*
 * Connects the account linking store to the bank list and adds a selector for the kind of account.
 * Changing the kind requests a new bank list, and choosing a bank hands it to the store, which
 * decides what follows.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Bank, TopBank } from '../../../shared/upi/bridge/banks';
import type { BankAccountType } from '../../../shared/upi/bridge/upiEnums';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { TypeSelector } from '../../../ui/forms/TypeSelector';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { UPIBankList } from './UPIBankList';

/**
 * The `type` of the chosen entry goes to `getUpiBankList` as it is; null stands for ordinary bank
 * accounts.
 */
const kinds: { id: number; name: string; enabled: boolean; type: BankAccountType | null }[] = [
  { id: 0, name: 'Bank Account', enabled: true, type: null },
  { id: 1, name: 'RuPay\nCredit Card', enabled: true, type: 'CREDIT' },
  { id: 2, name: 'Credit Line', enabled: true, type: 'UPICREDIT' },
];

/** Lets the customer choose the bank of the account that they want to link to UPI. */
export function BankList() {
  const { bankList, topBanks, isBankLoading, getUpiBankList, onBankSelect } = useAccountLinking();
  useEffect(() => {
    // Null is also the type of the first entry in `kinds`, so the initial list belongs to "Bank
    // Account".
    getUpiBankList(null);
    EventLogger.pageEvent({ pageName: 'BankList' });
  }, [getUpiBankList]);

  const select = (bank: Bank | TopBank) => {
    // Tells the two shapes apart by their `supported` key. Just the shape with that key is logged,
    // but both are passed on.
    if ('supported' in bank)
      EventLogger.actionEvent({ pageName: 'BankList', action: 'BankSelect', bankName: bank });
    onBankSelect(bank);
  };
  return (
    <View style={styles.column}>
      <TypeSelector
        typeData={kinds}
        onIndexChange={({ type }) => getUpiBankList(type)}
        textStyle={{ size: 'xxs' }}
      />
      <UPIBankList
        bankList={bankList}
        topBanks={topBanks}
        isBankLoading={isBankLoading}
        onBankSelect={select}
        numberOfLoader={10}
        containerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: DIMENSIONS.SPACING.r },
  list: { flex: 1 },
});
