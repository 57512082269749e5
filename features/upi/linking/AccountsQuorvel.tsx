/*
 * Builds the page for choosing between the Quorvel card and the customer's other accounts. The
 * card comes first, the other accounts follow under their own heading, and the caller supplies the
 * button and any content below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UpiAccount } from '../../../shared/paymentSdk/sdkMessages';
import type { LinkableAccount } from '../../../shared/upi/linking/linkableAccounts';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { AccountPage } from './AccountPage';
import { AccountSelector, type SelectionProps } from './AccountSelector';
import { QuorvelAccountTile } from './QuorvelAccountTile';

interface AccountsQuorvelProps extends SelectionProps {
  quorvelAccount: UpiAccount;
  otherAccounts?: readonly LinkableAccount[];
  confirmBtn: () => ReactNode;
  /** Content below the accounts, for example buttons to add an account. */
  children?: ReactNode;
}

/** Lets the customer choose the account to link to UPI: their Quorvel card or another account. */
export function AccountsQuorvel({
  quorvelAccount,
  otherAccounts = [],
  confirmBtn,
  children,
  ...selection
}: AccountsQuorvelProps) {
  // `selection` carries the same `selectedAccount` and `changeState` to the tile and the rows, so
  // choosing one clears the other. The card isn't counted in the index: `{ type: 'OTHER', index: 0
  // }` is the first account under the second heading. The key includes the UPI ID, so one account
  // with two UPI IDs gives two distinct rows.
  return (
    <AccountPage confirmBtn={confirmBtn}>
      <ListHeader header="Choose an account & link to UPI" />
      <View accessibilityRole="radiogroup" style={styles.accounts}>
        <QuorvelAccountTile {...selection} quorvelAccount={quorvelAccount} />
        {otherAccounts.length > 0 && <ListHeader header="Your other bank accounts" />}
        {otherAccounts.map((account, index) => (
          <AccountSelector
            {...selection}
            key={`${account.vpa}_${account.account.referenceId}`}
            account={account}
            index={index}
          />
        ))}
      </View>
      {children}
    </AccountPage>
  );
}

const styles = StyleSheet.create({ accounts: { gap: DIMENSIONS.SPACING.r } });
