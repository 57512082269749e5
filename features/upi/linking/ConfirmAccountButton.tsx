import type { AccountSelection } from '../../../shared/upi/linking/linkableAccounts';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';

interface ConfirmAccountButtonProps {
  text?: string;
  /**
   * The customer's selection. If this prop is given, the button is disabled until the customer has selected an account.
   */
  selectedAccount?: AccountSelection;
  onPress: () => void;
}

export const ConfirmAccountButton = ({
  text = 'Confirm Account',
  selectedAccount,
  onPress,
}: ConfirmAccountButtonProps) => (
  <VynButton
    text={text}
    type={selectedAccount?.type === null ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
    width={VynButtonWidthSize.LARGE}
    onPress={onPress}
  />
);
