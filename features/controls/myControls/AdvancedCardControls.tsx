/*
 * Builds the page of payment limits. Its inner component picks one of two row components by the
 * chosen tab and renders that component once per domain, but only after the limits and the
 * controls of every listed card have arrived. Gaining focus starts the loading, and a retry runs
 * the same function. For add-on holders the inner component isn't mounted at all, so its loading
 * never starts and they see just the section with the over limit bar.
 */
import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { limits, readAllControls } from '../../../shared/controls/cardQueries';
import { domains } from '../../../shared/controls/limits';
import { useAllControls } from '../../../shared/controls/useAllControls';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ChannelLimits } from './ChannelLimits';
import { ControlsPage } from './ControlsPage';
import { ControlsSection } from './ControlsSection';
import { CardToggleLoader, HeaderLoader } from './loaders';
import { OverLimitBar } from './OverLimitBar';
import { PaymentControlToggle } from './PaymentControlToggle';
import { RBIGuideLinesModal } from './RBIGuideLinesModal';
import { TokenLimitRows } from './TokenLimitRows';

/**
 * The position in this array is the tab number: 0 stands for card payments and 1 for token
 * payments. The note about saved cards tests for 1, so a new order needs a new test there. Both
 * components have to accept the same domain and limits props, because one JSX expression renders
 * whichever is chosen.
 */
const tabs = [
  { title: 'Card Payments', Rows: ChannelLimits },
  { title: 'Token Payments', Rows: TokenLimitRows },
];

/** Shows the limits for card payments and for token payments on two tabs. */
function Limits() {
  const [tab, setTab] = useState(0);
  const [isExplained, setIsExplained] = useState(false);
  const { data, hasFailed } = limits.useData();
  // Loads the controls of all cards, because a limit only applies if its payment channel is switched on for at least
  // one card.
  const queries = useAllControls();
  // Narrows the queries to networks in the customer's card list, so a network without a card can
  // neither keep the placeholder on screen nor mark the page as failed.
  const cards = new CardDetailsList().getAllCardsNetworkList().map((network) => queries[network]);
  // With an empty card list this is true, and the limits then show as soon as they have arrived.
  const isKnown = cards.every((card) => card.data);

  // Used by the focus effect and by the retry, so a retry asks for both kinds of data the page
  // waits for, whichever of them failed.
  const load = () => {
    limits.fetchIfNeeded();
    readAllControls();
  };
  useFocusEffect(load);

  // The capital letter is needed: JSX takes a lower-case name for a built-in element and not for
  // this variable.
  const { Rows } = tabs[tab];
  const placeholder = (
    <>
      <HeaderLoader />
      <CardToggleLoader />
      <CardToggleLoader />
      <CardToggleLoader />
    </>
  );

  return (
    <>
      <RBIGuideLinesModal isVisible={isExplained} closeModal={() => setIsExplained(false)} />
      <PaymentControlToggle toggles={tabs} onTabChange={setTab} />
      {tab === 1 && (
        <InfoNoteContainer text="These limits apply when you pay with a card saved in an app or on your phone.">
          <UnderlineButton
            text="Know more"
            fontSize="xxs"
            btnStyle={{ alignSelf: 'flex-start' }}
            onPress={() => setIsExplained(true)}
          />
        </InfoNoteContainer>
      )}
      <QueryContent
        what="your payment limits"
        hasFailed={hasFailed || cards.some((card) => card.hasFailed)}
        onRetry={load}
        placeholder={placeholder}
      >
        {data &&
          isKnown &&
          domains.map((domain) => {
            // For "international" the key is "internationalTransactionLimits". A domain that the
            // answer leaves out gives undefined here and gets no rows.
            const own = data[`${domain}TransactionLimits`];
            return own && <Rows key={domain} domain={domain} limits={own} />;
          })}
      </QueryContent>
    </>
  );
}

/** Page with the limits of all payment channels, and the switch for purchases above the credit limit. */
export default function AdvancedCardControls() {
  const navigation = useNavigation();
  const isAddOnHolder = useIsAddOnHolder();

  // Runs once per mount, unlike the focus effect of the limits, so returning to a page that is
  // still mounted doesn't log it a second time. The rows for card payments read the statuses
  // requested here from the store.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'AdvancedCardControls' });
    useCardControls.getState().getAllCardStatus();
  }, []);

  return (
    <ControlsPage title="Advanced Limit Controls" onBack={navigation.goBack}>
      {/* Only the main card holder can change limits. */}
      {!isAddOnHolder && <Limits />}
      <ControlsSection title="Other">
        <OverLimitBar />
      </ControlsSection>
    </ControlsPage>
  );
}
