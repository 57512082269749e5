import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { leagueStanding } from './leagueQueries';
import { screenOf } from './screenOf';

/** Explains how customers earn medals in a league, and shows the medals that the customer has earned. */
export default function MedalScreen() {
  return <LeaguePage>{(league) => <Medals league={league} />}</LeaguePage>;
}

function Medals({ league }: { league: Campaign }) {
  const standing = leagueStanding(league.campaignUUId);
  const { data, hasFailed } = standing.useData();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'MedalScreen' });
    // Only sends a request if a push notification has opened this page. Otherwise the dashboard has already loaded the
    // medals.
    standing.fetchIfNeeded();
  }, [standing]);
  return (
    <ElementPage
      league={league}
      screen={screenOf(league, 'ACTION_LOG_SCREEN')}
      hasTitle
      isLoading={!data && !hasFailed}
      hasFailed={hasFailed}
      onRetry={standing.fetchIfNeeded}
    />
  );
}
