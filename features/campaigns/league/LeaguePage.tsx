import { type ReactElement, useEffect, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { openCampaign } from '../../../shared/campaigns/openCampaign';
import { type CampaignRoute, toNavigate } from '../../../shared/campaigns/toNavigate';
import { type Campaign, visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { VynLoader } from '../../../ui/VynLoader';

/** Id of the league whose page the customer saw last. The next page uses this id if its route has no `campuid`. */
const useCampaignStore = createSessionStore<{ campaignUUId?: string }>(() => ({ campaignUUId: undefined }));

interface LeaguePageProps {
  /**
   * Route name of this page. Customers who may not see this page are redirected to the right page of the league. If
   * undefined, all customers may see this page.
   */
  pageRoute?: CampaignRoute | 'FifaLanding';
  children: (league: Campaign) => ReactElement;
}

/**
 * Finds the league that a page belongs to, and passes it to `children`. This also works if a push notification has
 * opened the page without a league id.
 */
export function LeaguePage({ pageRoute, children }: LeaguePageProps) {
  const navigation = useNavigation();
  const { campuid } = useParams('CampaignDashboard') ?? {};
  const [lastInFront] = useState(() => useCampaignStore.getState().campaignUUId);
  const league = visibleCampaigns.useData(({ data = [] }) => {
    const named = data.find(({ campaignUUId }) => campaignUUId === (campuid ?? lastInFront));
    return named ?? (campuid ? undefined : data.find(({ type }) => type === 'LEAGUE'));
  });
  const hasFailed = visibleCampaigns.useData((state) => state.hasFailed);
  const page = league && toNavigate({ ...league, ...league.customerStatus });
  const fitsPage = page !== undefined && (pageRoute === undefined || page === pageRoute);

  /**
   * True if the cached league status fits this page, or after the leagues have been refetched. Until then, customers
   * aren't redirected to another page, because the cached status may be outdated.
   */
  const [isRefetched, setIsRefetched] = useState(fitsPage);
  const refetchLeagues = async () => {
    setIsRefetched(false);
    visibleCampaigns.invalidate();
    await visibleCampaigns.fetchIfNeeded();
    setIsRefetched(true);
  };
  useFocusEffect(() => {
    if (!fitsPage) refetchLeagues();
  });

  const mustRedirect = league !== undefined && !fitsPage && isRefetched && !hasFailed;
  useEffect(() => {
    if (!mustRedirect) return;
    navigation.whenFocused(() => {
      // Opens the offers instead of `CampaignInformation`, because `CampaignInformation` makes customers join the
      // league automatically.
      if (!page || page === 'CampaignInformation') navigation.navigate('Offers');
      else openCampaign({ navigate: navigation.replace }, league);
    });
  }, [mustRedirect, page, league, navigation]);

  if (!league || !fitsPage)
    return (
      <Screen
        navigation={navigation}
        isError={isRefetched && !mustRedirect}
        errorConfig={
          hasFailed ? { onRetryPress: refetchLeagues } : { errorTitle: 'We couldn’t find this contest' }
        }
      >
        <CommonHeader text="" backgroundColor="transparent" onBackPress={navigation.goBack} />
        <VynLoader />
      </Screen>
    );
  return <InFront key={league.campaignUUId} league={league} draw={children} />;
}

function InFront({ league, draw }: { league: Campaign; draw: LeaguePageProps['children'] }) {
  useFocusEffect(() => useCampaignStore.setState({ campaignUUId: league.campaignUUId }));
  return draw(league);
}
