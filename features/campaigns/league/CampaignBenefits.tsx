import { useEffect } from 'react';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { type BenefitHistory, benefitHistory } from './leagueQueries';
import { screenOf } from './screenOf';

/** Shows that a league has ended. Winners see their prize as soon as the backend has announced the prizes. */
export default function CampaignBenefits() {
  return <LeaguePage pageRoute="CampaignBenefits">{(league) => <Closing league={league} />}</LeaguePage>;
}

/**
 * Returns the backend's description of the page that shows the customer's prize. Returns undefined if the customer has
 * won nothing, or if the prize has no page.
 */
function benefitScreen(history: BenefitHistory | undefined) {
  const [benefit] = objectsAt('', Object.values(history ?? {})[0]) ?? [];
  const status = stringAt('status', benefit);
  return status === 'ASSIGNED' || status === 'CREDITED'
    ? objectAt(`metaData.screens.${status}_SCREEN`, benefit)
    : undefined;
}

function Closing({ league }: { league: Campaign }) {
  const isSettled = league.status === 'SETTLED';
  const benefits = benefitHistory(league.campaignUUId);
  const { data, hasFailed } = benefits.useData();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'CampaignBenefits' });
    if (!isSettled) return;
    // Clears a cached response without a prize. The prizes may have been announced since then, and a winner would first
    // read "Thanks for playing".
    if (benefitScreen(benefits.getData())) benefits.invalidate();
    else benefits.forget();
    benefits.fetchIfNeeded();
  }, [benefits, isSettled]);

  return (
    <ElementPage
      league={league}
      isLoading={isSettled && !data && !hasFailed}
      screen={
        isSettled
          ? (benefitScreen(data) ?? screenOf(league, 'CAMPAIGN_STATUS_SETTLED_SCREEN'))
          : screenOf(league, 'CAMPAIGN_STATUS_FROZEN_SCREEN')
      }
    >
      {/* Shows an error if the prizes couldn't be loaded. Otherwise winners would think that they have won nothing. */}
      {isSettled && (
        <QueryContent
          what="your prizes"
          hasFailed={hasFailed}
          onRetry={benefits.fetchIfNeeded}
          placeholder={null}
        />
      )}
    </ElementPage>
  );
}
