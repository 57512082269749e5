/*
 * Wraps a campaign page's small picture in a press that is logged and then redirected. The picture
 * itself is drawn by SecondaryBannerCard, which gets just the address and the index.
 */
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { redirectTo } from '../../redirect/redirectTo';
import type { CardProps } from '../cards/CardProps';
import type { LinkedBanner } from './campaignElement';
import { SecondaryBannerCard } from './SecondaryBannerCard';

/** A small picture of a campaign page that leads somewhere. */
export function ClickableSecondaryBanner({ data, index }: CardProps<LinkedBanner>) {
  const navigation = useNavigation();
  const { bannerURL, redirectType, redirectValue } = data;
  const open = () => {
    EventLogger.actionEvent({
      action: 'HyperlinkedBanner_Pressed',
      pageName: 'CampaignDashboard',
      redirectType,
      redirectValue,
    });
    // No parameter is passed on, unlike with the banners of the home strip.
    redirectTo(navigation, redirectType, redirectValue);
  };
  // The index starts at 0 and the spoken label at 1, so the first picture is "Offer 1".
  return (
    <Touchable label={`Offer ${index + 1}`} onPress={open}>
      <SecondaryBannerCard data={bannerURL} index={index} />
    </Touchable>
  );
}
