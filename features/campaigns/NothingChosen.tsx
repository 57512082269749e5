import { useNavigation } from '../../core/navigation/useNavigation';
import { VynButton } from '../../ui/buttons/VynButton';
import { MessagePage } from '../../ui/MessagePage';
import { EmptyListIllustration } from '../../ui/placeholders/EmptyListIllustration';
import { SCREEN_WIDTH } from '../../ui/theme/THEME';

/**
 * Shown if a link opens a campaign page without a campaign. The customer can open the list of all campaigns instead.
 */
export function NothingChosen() {
  const navigation = useNavigation();
  return (
    <MessagePage
      picture={<EmptyListIllustration size={SCREEN_WIDTH / 2} />}
      title="We couldn’t find this offer"
      paragraphs={['Look for Quorvel Exclusives to earn Stamps or Coupons']}
      footer={<VynButton text="Quorvel Exclusives" onPress={() => navigation.replace('Offers')} />}
    />
  );
}
