import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { CHOICE_GROUND } from '../choiceGround';
import { AccountDetails } from './AccountDetails';
import type { AccountSelection, LinkableAccount } from './linkableAccounts';

export interface SelectionProps {
  selectedAccount: AccountSelection;
  changeState: (change: { selectedAccount: AccountSelection }) => void;
}

interface AccountSelectorProps extends SelectionProps {
  account: LinkableAccount;
  /** Its place in the list. */
  index: number;
  /** Why it can't be chosen. */
  refusal?: string;
}

/** One account of a list of which one can be chosen. */
export function AccountSelector({
  account: { account },
  index,
  selectedAccount,
  changeState,
  refusal,
}: AccountSelectorProps) {
  const isChecked = selectedAccount.type === 'OTHER' && selectedAccount.index === index;
  const choose = () => {
    EventLogger.actionEvent({
      pageName: 'AccountLinking',
      accountType: 'OTHER',
      action: 'UPI_Account_Selected',
    });
    changeState({ selectedAccount: { type: 'OTHER', index } });
  };
  return (
    <Touchable
      role="radio"
      state={{ checked: isChecked }}
      onPress={choose}
      disabled={refusal !== undefined}
      style={styles.row}
    >
      <AccountDetails account={account} refusal={refusal} />
      {!refusal && <CheckBox isChecked={isChecked} checkType={CHECK_TYPES.CHECK} hasBorder />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: CHOICE_GROUND,
  },
});
