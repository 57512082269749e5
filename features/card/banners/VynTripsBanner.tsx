/*
 * Renders a dashboard banner with two ways out: the arrow leads to the trip navigator, the button
 * to the forex calculator. Both handlers come from one factory that logs the press to two services
 * and then navigates, so the two logs stay in step.
 */
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { TravelPicture } from '../../../shared/card/banners/bannerPictures';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

const pageName = 'DashBoardMyQuorvel';

/** Banner that opens the trip planner or the calculator for forex fees. */
export function VynTripsBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Returns the handler instead of running it, so it can be called during render: nothing is
  // logged or opened until the press.
  const open = (route: 'ForexCalculator' | 'VynTripNavigator', action: string) => () => {
    EventLogger.actionEvent({ action, pageName });
    amplitudeLogEvent(amplitudeEvents.VYNTRIPS_JOURNEY, { screen_name: pageName, action_name: action });
    navigation.navigate(route);
  };

  return (
    <FeatureBanner
      heading="VynTrips"
      picture={<TravelPicture />}
      onArrowPress={open('VynTripNavigator', 'VynTripDashboardClick')}
      arrowLabel="Open VynTrips"
      action={
        <BannerButton text="Check Forex Fees" onPress={open('ForexCalculator', 'ForexCalculatorClick')} />
      }
    >
      <BannerTexts title="Travel the world with Quorvel" text="Your financial travel planner" />
    </FeatureBanner>
  );
}
