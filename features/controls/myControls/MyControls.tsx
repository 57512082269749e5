/*
 * Puts together the main page for card controls: the customer's cards, the swipe to pay switch
 * and, except for add-on holders, the limits. Mounting the page requests the lock statuses and
 * reads the other data again. The cards wait for the statuses in the store, while their error
 * message depends on the query for the card list.
 */
import { useEffect } from 'react';
import { isRouteName } from '../../../core/navigation/navigate';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { analytics } from '../../../platform/analytics';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { readAllAgain, readAllControls } from '../../../shared/controls/cardQueries';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { useControlsCheck } from '../../../shared/controls/useControlsCheck';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { SwipeToPayToggle } from '../swipeSwitch/SwipeToPayToggle';
import { CardControlBar } from './CardControlBar';
import { ControlsPage } from './ControlsPage';
import { ControlsSection } from './ControlsSection';
import { LimitSection } from './LimitSection';
import { CardStatusLoader, HeaderLoader } from './loaders';

/**
 * Draws a panel for each card as soon as the store holds the status of at least one network.
 */
function Cards() {
  const statuses = useCardControls((state) => state.locks);
  // Selects the failure flag alone, so other changes of this query don't redraw the list.
  const hasFailed = listedCards.useData((query) => query.hasFailed);

  const placeholder = (
    <>
      <HeaderLoader />
      <CardStatusLoader />
      <CardStatusLoader />
    </>
  );
  // An empty record of statuses means that none has arrived yet. Once it has one entry, all cards
  // of the list are shown, including those whose status is still missing.
  return (
    <QueryContent what="your cards" hasFailed={hasFailed} onRetry={readAllAgain} placeholder={placeholder}>
      {Object.keys(statuses).length > 0 && (
        <ControlsSection title="My Card Controls">
          {new CardDetailsList().getAllCardsList().map((card) => (
            <CardControlBar key={card.network} card={card} />
          ))}
        </ControlsSection>
      )}
    </QueryContent>
  );
}

export default function MyControls() {
  const navigation = useNavigation();
  const params = useParams('MyControls');
  const isAddOnHolder = useIsAddOnHolder();
  useControlsCheck();

  // Depends on the kind of card holder, so if that changes while the page is open, everything in
  // here runs again, the page event included.
  useEffect(() => {
    analytics.event('Page_QuorvelControls');
    useCardControls.getState().getAllCardStatus();
    readAllAgain();
    // Loads the controls of all cards for family members, because the controls contain whether the main card holder has
    // locked a card.
    if (isAddOnHolder) readAllControls();
  }, [isAddOnHolder]);

  // The parameter is used only if it names a known route; any other text leads to the home screen.
  // Leaving the page navigates to this route and doesn't step back, so the customer can land on a
  // screen other than the one they came from.
  const returnScreen = isRouteName(params?.returnScreen) ? params.returnScreen : 'HomeScreen';
  return (
    <ControlsPage title="My Controls" onBack={() => navigation.navigate(returnScreen)}>
      <Cards />
      <SwipeToPayToggle />
      {!isAddOnHolder && <LimitSection />}
    </ControlsPage>
  );
}
