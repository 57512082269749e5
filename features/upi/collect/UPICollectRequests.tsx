/*
 * Shows the pending requests of one kind and keeps the list up to date. The useUpiManagement store
 * decides which kind, and the matching entry in `lists` supplies the texts, the id field and the
 * card. Cards answer requests themselves and report through `tell`. The payment sheet and the
 * block confirmation are rendered once beside the list and open through their own stores, so they
 * don't depend on the card that opened them staying mounted.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { idAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PendingRequest } from '../../../shared/upi/bridge/upiRunners';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { RowPlace } from '../../../ui/buttons/taps';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ListError } from '../../../ui/placeholders/ListError';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { closeSheets } from '../closeSheets';
import { BlockConfirmationModal } from './BlockConfirmationModal';
import { CollectMandateCard } from './CollectMandateCard';
import { CollectRequestLoader } from './CollectRequestLoader';
import { CollectRequestModal } from './CollectRequestModal';
import { CollectTransactionCard } from './CollectTransactionCard';
import { useNews } from './useNews';

/**
 * The keys are the values of pendingListType. `id` names the request field that identifies a row,
 * which differs between the two kinds.
 */
const lists = {
  TRANSACTION: {
    title: 'Payment Requests',
    what: 'payment requests',
    id: 'gatewayTransactionId',
    Card: CollectTransactionCard,
  },
  MANDATE: {
    title: 'Autopay Requests',
    what: 'Autopay requests',
    id: 'gatewayMandateId',
    Card: CollectMandateCard,
  },
} as const;

/** Lists either the collect requests or the mandate requests, with buttons to approve or decline them. */
export default function UPICollectRequests() {
  const navigation = useNavigation();
  const { pendingListType, pendingTransactionList, pendingTransactionUiState, getPendingTransactionList } =
    useUpiManagement();
  const { title, what, id, Card } = lists[pendingListType];
  // Loads the list again whenever the page gets the focus. `void` drops the promise, since an
  // effect's return value is taken as its cleanup function.
  useFocusEffect(() => void getPendingTransactionList());
  // Runs once, when the page is mounted, so it doesn't close sheets that the customer opens here
  // later.
  useEffect(closeSheets, []);
  // Messages go through this page-level hook and not through the cards, because a card may already
  // have left the list when its message is due.
  const tell = useNews(navigation);

  const leave = () => {
    returnFromUpi(navigation);
    // Tells the back handler that the press has been dealt with, so the default back action
    // doesn't run as well.
    return true;
  };
  // While loading, placeholders replace the whole list. Otherwise each row is keyed by the
  // request's id, so a card keeps its state when the one above it disappears; the index is a
  // fallback for a request without an id. FlatList renders the empty component only if there are
  // no rows, and there the ERROR state selects the failure text.
  return (
    <Screen navigation={navigation} statusBgColor="white" barStyle="dark-content" onBackPress={leave}>
      <CommonHeader text={title} onBackPress={leave} />
      {pendingTransactionUiState === 'LOADING' ? (
        <View style={styles.list}>
          <CollectRequestLoader />
          <CollectRequestLoader />
        </View>
      ) : (
        <FlatList<PendingRequest>
          data={pendingTransactionList}
          keyExtractor={(request, index) => idAt(id, request) ?? String(index)}
          renderItem={({ item, index }) => (
            <RowPlace value={index}>
              <Card request={item} tell={tell} />
            </RowPlace>
          )}
          ListEmptyComponent={
            <Nothing
              what={what}
              isRead={pendingTransactionUiState !== 'ERROR'}
              onRetry={getPendingTransactionList}
            />
          }
          style={styles.page}
          contentContainerStyle={styles.list}
        />
      )}
      <CollectRequestModal />
      <BlockConfirmationModal />
    </Screen>
  );
}

interface NothingProps {
  /** Name of the list in messages: "payment requests" or "Autopay requests". */
  what: string;
  /**
   * False only after a failed load, so that a failure isn't presented as an empty list.
   */
  isRead: boolean;
  onRetry: () => void;
}

/**
 * The button is offered in both cases, as a new request may have arrived since. It is tinted for
 * an empty list; after a failure `false` spreads to nothing and the button keeps its default look.
 */
const Nothing = ({ what, isRead, onRetry }: NothingProps) => (
  <ListError
    hasFailed={!isRead}
    header={isRead ? `You have no ${what}` : `We couldn’t load your ${what}`}
    description={
      isRead
        ? 'If someone has sent you a request, please check again in a few minutes.'
        : 'There may be requests that we can’t show now. Please try again in a moment.'
    }
  >
    <VynButton text="Try again" {...(isRead && tinted)} onPress={onRetry} />
  </ListError>
);

const styles = StyleSheet.create({
  page: { flex: 1, width: SCREEN_WIDTH },
  list: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.xl },
});
