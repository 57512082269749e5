import { useEffect } from 'react';
import { recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { Reading } from '../../../ui/placeholders/Reading';
import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { type BenefitHistory, benefitHistory } from './leagueReadings';
import { screenOf } from './screenOf';

/** A league that has ended: what the customer has won in it, once that is known. */
export default function CampaignBenefits() {
  return <LeaguePage home="CampaignBenefits">{(league) => <Closing league={league} />}</LeaguePage>;
}

/** The first benefit's own page, if it has one. */
function benefitScreen(history: BenefitHistory | undefined) {
  const [benefit] = recordsAt('', Object.values(history ?? {})[0]) ?? [];
  const status = textAt('status', benefit);
  return status === 'ASSIGNED' || status === 'CREDITED'
    ? recordAt(`metaData.screens.${status}_SCREEN`, benefit)
    : undefined;
}

function Closing({ league }: { league: Campaign }) {
  const isSettled = league.status === 'SETTLED';
  const benefits = benefitHistory(league.campaignUUId);
  const { data, hasFailed } = benefits.use();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'CampaignBenefits' });
    if (!isSettled) return;
    benefits.markOld();
    benefits.refresh();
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
      {/* Nobody who has won something shall believe that there is nothing. */}
      {isSettled && (
        <Reading
          what="what you have won"
          hasFailed={hasFailed}
          onRetry={benefits.refresh}
          placeholder={null}
        />
      )}
    </ElementPage>
  );
}
