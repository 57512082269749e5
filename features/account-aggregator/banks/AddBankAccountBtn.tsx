import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

/** Button that opens the list of banks, so that the customer can add an account at another bank. */
export function AddBankAccountBtn() {
  const navigation = useNavigation();
  return (
    <VynButton
      text="Add Bank Account"
      {...tinted}
      prepend={<Icon name="add" size={20} color={THEME.waitlist_blue} />}
      onPress={() => navigation.navigate('AccountAggregatorBanks')}
    />
  );
}
