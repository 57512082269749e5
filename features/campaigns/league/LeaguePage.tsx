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

/** The league whose page was in front last: what that page leads to is about it too. */
const useCampaignStore = createSessionStore<{ campaignUUId?: string }>(() => ({ campaignUUId: undefined }));

interface LeaguePageProps {
  /** For a page that says how the customer stands: a customer who stands otherwise is led to theirs. */
  home?: CampaignRoute | 'FifaLanding';
  children: (league: Campaign) => ReactElement;
}

/** Finds the league that a page is about, also for whom a push has brought here. */
export function LeaguePage({ home, children }: LeaguePageProps) {
  const navigation = useNavigation();
  const { campuid } = useParams('CampaignDashboard') ?? {};
  const [lastInFront] = useState(() => useCampaignStore.getState().campaignUUId);
  const league = visibleCampaigns.use(({ data = [] }) => {
    const named = data.find(({ campaignUUId }) => campaignUUId === (campuid ?? lastInFront));
    return named ?? (campuid ? undefined : data.find(({ type }) => type === 'LEAGUE'));
  });
  const hasFailed = visibleCampaigns.use((state) => state.hasFailed);
  const page = league && toNavigate({ ...league, ...league.customerStatus });
  const isTheirs = page !== undefined && (home === undefined || page === home);

  /**
   * What is known may be from before the backend's message: it is asked before anybody is sent away. Where the page
   * was right at first, only a newer answer can say otherwise.
   */
  const [isAsked, setIsAsked] = useState(isTheirs);
  const ask = async () => {
    setIsAsked(false);
    visibleCampaigns.invalidate();
    await visibleCampaigns.fetchIfNeeded();
    setIsAsked(true);
  };
  useFocusEffect(() => {
    if (!isTheirs) ask();
  });

  const isElsewhere = league !== undefined && !isTheirs && isAsked && !hasFailed;
  useEffect(() => {
    if (!isElsewhere) return;
    navigation.whenFocused(() => {
      // The information page joins a customer who opens it, which is theirs to decide.
      if (!page || page === 'CampaignInformation') navigation.navigate('Offers');
      else openCampaign({ navigate: navigation.replace }, league);
    });
  }, [isElsewhere, page, league, navigation]);

  if (!league || !isTheirs)
    return (
      <Screen
        navigation={navigation}
        isError={isAsked && !isElsewhere}
        errorConfig={hasFailed ? { onRetryPress: ask } : { errorTitle: 'There is no such league for you' }}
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
