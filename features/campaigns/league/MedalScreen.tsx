import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { leagueStanding } from './leagueQueries';
import { screenOf } from './screenOf';

/** Shows how the customer has earned medals. */
export default function MedalScreen() {
  return <LeaguePage>{(league) => <Medals league={league} />}</LeaguePage>;
}

function Medals({ league }: { league: Campaign }) {
  const standing = leagueStanding(league.campaignUUId);
  const { data, hasFailed } = standing.use();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'MedalScreen' });
    // Needed if a push notification has opened this page. Does nothing if the dashboard has just fetched the data.
    standing.fetchIfNeeded();
  }, [standing]);
  return (
    <ElementPage
      league={league}
      screen={screenOf(league, 'ACTION_LOG_SCREEN')}
      isLoading={!data && !hasFailed}
      hasFailed={hasFailed}
      onRetry={standing.fetchIfNeeded}
    />
  );
}
