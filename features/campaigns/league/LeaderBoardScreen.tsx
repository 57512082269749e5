/*
 * Shows the ranking page of a league. `LeaguePage` finds the league, then `Board` requests the
 * ranking and passes the backend's page description to `ElementPage`. Here, the query's result
 * only decides between loading, error and content.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { leaderBoard } from './leagueQueries';
import { screenOf } from './screenOf';

export default function LeaderBoardScreen() {
  // Without a `pageRoute`, customers aren't redirected because their status fits another page of
  // the league.
  return <LeaguePage>{(league) => <Board league={league} />}</LeaguePage>;
}

function Board({ league }: { league: Campaign }) {
  const board = leaderBoard(league.campaignUUId);
  const { data, hasFailed } = board.useData();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'LeaderBoardScreen' });
    board.invalidate();
    board.fetchIfNeeded();
  }, [board]);
  return (
    <ElementPage
      league={league}
      screen={screenOf(league, 'LEADERBOARD_SCREEN')}
      hasTitle
      isLoading={!data && !hasFailed}
      hasFailed={hasFailed}
      onRetry={board.fetchIfNeeded}
    />
  );
}
