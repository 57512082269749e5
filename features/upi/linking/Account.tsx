import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CHOICE_GROUND } from '../choiceGround';
import { AccountDetails } from './AccountDetails';
import type { AccountChoice } from './AccountLinking';
import type { LinkableAccount } from './linkableAccounts';

interface AccountProps {
  account: LinkableAccount & { uiData?: Partial<AccountChoice['uiData']> };
  /** Without it the row only says which account is meant. */
  onPress?: () => void;
  /** At the end of the row. */
  leftComp?: ReactNode;
  disabled?: boolean;
  /** Why it can't be chosen. */
  refusal?: string;
}

/** An account as a row of a list, in the colours that the list gives it. */
export function Account({
  account: { account, uiData = {} },
  onPress,
  leftComp,
  disabled,
  refusal,
}: AccountProps) {
  const { backgroundColor = CHOICE_GROUND, textColor = THEME.text_black, numberOfLines } = uiData;
  const style = [styles.row, { backgroundColor }];
  const content = (
    <>
      <AccountDetails
        account={account}
        textColor={textColor}
        numberOfLines={numberOfLines}
        refusal={refusal}
      />
      {leftComp}
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable onPress={onPress} disabled={disabled || refusal !== undefined} style={style}>
      {content}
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
  },
});
