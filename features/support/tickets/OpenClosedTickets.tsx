/*
 * Lists the customer's support tickets by stage and leads to the messages of a ticket. `load`
 * fills the shared `customerTickets` at each focus, the page reads them through `useData`, and
 * `Groups` splits them into stages. Pressing a ticket only unfolds it; the button inside then
 * stores the ticket in `useTicketDetailsStore` and opens the details page.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { callBot } from '../../../shared/support/callBot';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import { type Stage, stageOf, stages, type Ticket } from '../../../shared/support/tickets/Ticket';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { AskInChat } from '../help/AskInChat';
import { TicketCard } from './TicketCard';
import { useTicketDetailsStore } from './useTicketDetailsStore';

/**
 * Handles failures itself, so the focus effect can call it without awaiting it and without causing
 * an unhandled rejection.
 */
async function load(): Promise<void> {
  try {
    await customerTickets.ensureData();
  } catch (error) {
    showErrorToast(error, { 500: 'Service Unavailable' }, 'Error in Service', 'long');
    // An expired session and a 500 are left out of the error reports; other failures are sent.
    if (!isSessionExpired(error) && httpStatusOf(error) !== 500)
      sendErrorToFirebase(`Error in fetchTickets in OpenClosedTickets, ${error}`);
  }
}

export default function OpenClosedTickets() {
  const navigation = useNavigation();
  const calledFrom = useParams('OpenClosedTicket')?.calledFrom;
  const { data, isLoading, hasFailed } = customerTickets.useData();

  // Refetches the tickets at each visit, because the support may have replied.
  useEffect(customerTickets.invalidate, []);
  // Must stay below the invalidation. React runs effects in the order of their declaration, and
  // `ensureData` could otherwise settle for the old tickets on the first visit.
  useFocusEffect(() => {
    analytics.event('Page_YourTickets');
    load();
  });

  // Two callers are returned to by name, and all others by closing this page. The `true` matches
  // React Native's `BackHandler`, where it marks the press as handled.
  const handleBack = () => {
    if (calledFrom === 'NewTrackCard' || calledFrom === 'CardDeliveryFaq') navigation.navigate(calledFrom);
    else navigation.pop();
    return true;
  };

  return (
    <ScreenWithHeader
      navigation={navigation}
      onBackPress={handleBack}
      title="Your support tickets"
      right={<Icon name="chat" color={THEME.text_white} />}
      onRightPress={() => callBot(navigation, { calledFrom: 'default' })}
      rightLabel="Chat with us"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <QueryContent
          isWholePage
          what="your tickets"
          hasFailed={hasFailed}
          onRetry={load}
          placeholder={<VynLoader height={80} />}
        >
          {data && !isLoading && <Groups tickets={data} />}
        </QueryContent>
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * A group of three tickets is shown whole without a button. A group of five shows the first three
 * and "View all".
 */
const COLLAPSED_COUNT = 3;

function Groups({ tickets }: { tickets: readonly Ticket[] }) {
  const [ticketSelected, setTicketSelected] = useState('');
  const [viewAll, setViewAll] = useState<Stage | ''>('');

  // At most one ticket is unfolded, and pressing it again folds it. The full view of a group ends
  // as well, but the filter below keeps the selected ticket: choosing the fifth of five leaves the
  // first, second, third and fifth.
  const ticketTagHandler = ({ id }: Ticket) => {
    setTicketSelected(id === ticketSelected ? '' : id);
    setViewAll('');
  };
  // `viewAll` holds a single stage, so opening one group collapses another. "Show less" also
  // clears the selection, because a selected ticket would otherwise remain visible beyond the
  // first three.
  const viewAllHandler = (stage: Stage) => {
    if (stage === viewAll) setTicketSelected('');
    setViewAll(stage === viewAll ? '' : stage);
  };

  // Hides tickets without a status, because the support hasn't started to work on them.
  const listed = tickets.filter(({ status }) => status !== undefined);
  if (listed.length === 0) return <AskInChat title="You have no support tickets" />;

  // The order of the keys in `stages` is the order of the groups on the page. The cast is needed
  // because `Object.keys` returns plain strings.
  return (Object.keys(stages) as Stage[]).map((stage) => {
    const group = listed.filter((ticket) => stageOf(ticket) === stage);
    if (group.length === 0) return null;
    const isWhole = stage === viewAll;
    const more = { text: isWhole ? 'Show less' : 'View all', onPress: () => viewAllHandler(stage) };
    return (
      <View key={stage} style={styles.group}>
        <SectionTitle
          title={`${stages[stage]} (${group.length})`}
          more={
            group.length > COLLAPSED_COUNT ? { ...more, label: `${more.text}: ${stages[stage]}` } : undefined
          }
        />
        {group
          .filter(({ id }, index) => isWhole || index < COLLAPSED_COUNT || id === ticketSelected)
          .map((ticket) => (
            <TicketRow
              key={ticket.id}
              ticket={ticket}
              isSelected={ticket.id === ticketSelected}
              onPress={() => ticketTagHandler(ticket)}
            />
          ))}
      </View>
    );
  });
}

interface TicketRowProps {
  ticket: Ticket;
  isSelected: boolean;
  onPress: () => void;
}

function TicketRow({ ticket, isSelected, onPress }: TicketRowProps) {
  const navigation = useNavigation();
  const { cf_problem, cf_details, cf_subdetails } = ticket.custom_fields;
  // Empty fields are dropped before joining, so no separator is left dangling: "Card", "" and
  // "Lost" give "Card › Lost".
  const subject = [cf_problem, cf_details, cf_subdetails].filter(Boolean).join(' › ');
  const open = () => {
    // Set before navigating, so that the details page finds the ticket at once. Clearing the
    // conversation and rating keeps those of an earlier ticket from appearing under this one.
    useTicketDetailsStore.setState({ item: ticket, conversation: undefined, rating: undefined });
    // Each stage other than "closed" counts as open for the details page.
    navigation.navigate('TicketDetails', { type: stageOf(ticket) === 'closed' ? 'close' : 'open' });
  };
  return (
    <TicketCard ticket={ticket} onPress={onPress}>
      {isSelected && (
        <>
          {subject !== '' && (
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
              {subject}
            </VynText>
          )}
          <VynButton
            text="See messages"
            type={VynButtonTypes.ACTIVE}
            width="100%"
            height={44}
            onPress={open}
          />
        </>
      )}
    </TicketCard>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  group: { gap: DIMENSIONS.SPACING.sm },
});
