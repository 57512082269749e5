/*
 * Shows the survey's title with a close button that opens the home page straight away and doesn't
 * send the answers given so far.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { goHome } from '../../../shared/launch/router/goHome';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

export function NpsHeader() {
  const navigation = useNavigation();
  return (
    <TopHeader
      text="Rate Quorvel"
      right={<Icon name="close" color={THEME.text_white} />}
      rightLabel="Close"
      onRightPress={() => goHome(navigation)}
    />
  );
}
