import { useNavigation } from '../../core/navigation/useNavigation';
import { VynButton } from '../../ui/buttons/VynButton';
import { MessagePage } from '../../ui/MessagePage';
import { EmptyListIllustration } from '../../ui/placeholders/EmptyListIllustration';
import { SCREEN_WIDTH } from '../../ui/theme/THEME';

/**
 * Error page for links and push notifications that open a campaign page without naming the campaign. A button opens the
 * list of all campaigns.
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
