/*
 * Renders a tinted button that leads to the bank list, so that screens in the consent flow can
 * offer another bank without repeating the navigation.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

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
