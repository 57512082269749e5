/*
 * Chooses between four banners for the campaign with the `uid` BONANZA. The campaign's text
 * decides first; points and credit status matter only if it is neither 'Upcoming' nor 'Live Now'.
 */
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { offerTagType, returnTextForCampaign } from '../../../shared/rewards/exclusives/campaignTags';
import { BONANZA, prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { BonanzaCampaignBanner } from '../exclusives/BonanzaCampaignBanner';
import { BonanzaComingSoonBanner } from '../exclusives/BonanzaComingSoonBanner';
import { BonanzaEarningsBanner } from '../exclusives/BonanzaEarningsBanner';
import { BonanzaParticipationBanner } from '../exclusives/BonanzaParticipationBanner';

/**
 * Shows a banner for the Christmas festival. The banner's text depends on whether the festival is announced, running or
 * over.
 */
export function FestivalBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Stays undefined while no campaigns are loaded or none has this `uid`, and then nothing is
  // rendered.
  const festival = prizeCampaigns.useData((state) => state.data?.find(({ uid }) => uid === BONANZA));
  if (!festival) return null;
  const { name, isActive, campaign, entry } = festival;
  const { text } = returnTextForCampaign(entry);
  // An inactive festival isn't announced at all, whereas a running one keeps its banner and passes
  // `isActive` on to it.
  if (text === 'Upcoming')
    return isActive ? <BonanzaComingSoonBanner name={name} navigation={navigation} /> : null;
  if (text === 'Live Now')
    return <BonanzaCampaignBanner name={name} isActive={isActive} navigation={navigation} />;
  const rewardPoints = numberAt('wonRewards', entry);
  const isCredited = offerTagType(entry) === 'credited';
  // Needs both conditions: 250 credited points lead to the earnings banner, but 250 points not yet
  // credited, or a credited 0, lead to the participation banner.
  if (isCredited && rewardPoints && rewardPoints > 0) return <BonanzaEarningsBanner points={rewardPoints} />;
  const creditOn = stringAt('additionalData.creditOn', campaign);
  return <BonanzaParticipationBanner {...{ name, rewardPoints, navigation, isCredited, creditOn }} />;
}
