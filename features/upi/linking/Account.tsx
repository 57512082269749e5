/*
 * Joins a row, the account's details and an optional element at the end. The colours come from the
 * account's `uiData`, and the props for pressing go on to `AccountRow` unchanged.
 */
import type { ReactNode } from 'react';
import { CHOICE_GROUND } from '../../../shared/upi/choiceGround';
import type { AccountChoice } from '../../../shared/upi/linking/AccountLinking';
import type { LinkableAccount } from '../../../shared/upi/linking/linkableAccounts';
import type { TouchableProps } from '../../../ui/buttons/Touchable';
import { THEME } from '../../../ui/theme/THEME';
import { AccountDetails } from './AccountDetails';
import { AccountRow } from './AccountRow';

interface AccountProps extends Pick<TouchableProps, 'onPress' | 'disabled' | 'role' | 'state'> {
  account: LinkableAccount & { uiData?: Partial<AccountChoice['uiData']> };
  /** Element at the end of the row, although the prop is named `leftComp`. */
  leftComp?: ReactNode;
  /** Reason why the account can't be chosen. */
  refusal?: string;
}

export function Account({
  account: { account, uiData = {} },
  leftComp,
  disabled,
  refusal,
  ...touchable
}: AccountProps) {
  // `numberOfLines` has no default here, because `AccountDetails` uses its own default of 2 when
  // it gets undefined.
  const { backgroundColor = CHOICE_GROUND, textColor = THEME.text_black, numberOfLines } = uiData;
  // A refusal disables the row even if the caller didn't set `disabled`, and `AccountDetails`
  // shows the reason.
  return (
    <AccountRow {...touchable} disabled={disabled || refusal !== undefined} style={{ backgroundColor }}>
      <AccountDetails
        account={account}
        textColor={textColor}
        numberOfLines={numberOfLines}
        refusal={refusal}
      />
      {leftComp}
    </AccountRow>
  );
}
