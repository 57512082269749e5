import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectsAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { joinCampaign } from '../../../shared/campaigns/joinCampaign';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { ElementPage } from './ElementPage';
import { componentTypesEnum } from './elements/componentTypesEnum';
import { LeaguePage } from './LeaguePage';
import { screenOf } from './screenOf';

/** Explains the league. Customers join the league automatically when this page opens. */
export default function CampaignInformation() {
  return <LeaguePage>{(league) => <Information league={league} />}</LeaguePage>;
}

/** Adds a separator below the page's header, because `getScreenComponents` adds none if the header is empty. */
const withLine = (screen: unknown) => ({
  ...Object(screen),
  header: {
    components: [...(objectsAt('header.components', screen) ?? []), { type: componentTypesEnum.SEPARATOR }],
  },
});

function Information({ league }: { league: Campaign }) {
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(true);

  const join = async () => {
    EventLogger.pageEvent({ pageName: 'CampaignInformation' });
    const joining = await joinCampaign(league.campaignUUId);
    if (joining.is === 'made') return setIsLoading(false);
    if (joining.is === 'refused') {
      if (isSessionExpired(joining.error)) return;
      toast.show('Error in Service', 'short');
    }
    navigation.leave();
  };
  // The ref keeps `join` out of the effect's dependencies. Otherwise, the customer would join the league again after
  // each render.
  const joinOnce = useRef(join);
  useEffect(() => void joinOnce.current(), []);

  return (
    <ElementPage
      league={league}
      screen={withLine(screenOf(league, 'INFORMATION_SCREEN'))}
      isLoading={isLoading}
    />
  );
}
