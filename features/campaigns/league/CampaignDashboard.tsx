import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { benefitHistory, leagueStanding } from './leagueQueries';
import { screenOf } from './screenOf';

/** Home page of a running league, with the customer's rank and the prizes. */
export default function CampaignDashboard() {
  return <LeaguePage pageRoute="CampaignDashboard">{(league) => <Dashboard league={league} />}</LeaguePage>;
}

const logPage = () => EventLogger.pageEvent({ pageName: 'CampaignDashboard' });

function Dashboard({ league }: { league: Campaign }) {
  const { campaignUUId } = league;
  const standing = leagueStanding(campaignUUId);
  const { data, hasFailed } = standing.useData();
  const load = () => {
    // Refetches the rank and the prizes at each visit, because every purchase can change the rank.
    for (const query of [standing, benefitHistory(campaignUUId)]) {
      query.invalidate();
      query.fetchIfNeeded();
    }
  };
  useFocusEffect(() => {
    logPage();
    load();
    return logPage;
  });
  return (
    <ElementPage
      league={league}
      screen={screenOf(league, 'DASHBOARD_SCREEN')}
      isLoading={!data && !hasFailed}
      hasFailed={hasFailed}
      onRetry={load}
    />
  );
}
