import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

/** The survey can be left at any step. */
export function NpsHeader() {
  const navigation = useNavigation();
  return (
    <TopHeader
      text="Rate Quorvel"
      right={<Icon name="close" color={THEME.text_white} />}
      rightLabel="Close"
      onRightPress={() => navigation.navigate('HomeScreen')}
    />
  );
}
