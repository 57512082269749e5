import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { idAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { PendingRequest } from '../../../shared/upi/bridge/upiRunners';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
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

const lists = {
  TRANSACTION: { title: 'Payment Requests', id: 'gatewayTransactionId', Card: CollectTransactionCard },
  MANDATE: { title: 'Autopay Requests', id: 'gatewayMandateId', Card: CollectMandateCard },
} as const;

/** Lists the collect requests or the mandate requests, with buttons to answer them. */
export default function UPICollectRequests() {
  const navigation = useNavigation();
  const { pendingListType, pendingTransactionList, pendingTransactionUiState, getPendingTransactionList } =
    useUpiManagement();
  const { title, id, Card } = lists[pendingListType];
  useFocusEffect(() => void getPendingTransactionList());
  useEffect(closeSheets, []);
  const tell = useNews(navigation);

  const leave = () => {
    returnFromUpi(navigation);
    return true;
  };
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
          renderItem={({ item }) => <Card request={item} tell={tell} />}
          ListEmptyComponent={
            <Nothing isRead={pendingTransactionUiState !== 'ERROR'} onRetry={getPendingTransactionList} />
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

const none = {
  header: 'No requests to answer',
  description: 'If you’re expecting a request, please check again in a moment.',
};
const notRead = {
  header: 'We couldn’t load your requests',
  description: 'You may have pending requests. Please try again in a moment.',
};

const Nothing = ({ isRead, onRetry }: { isRead: boolean; onRetry: () => void }) => (
  <ListError {...(isRead ? none : notRead)} hasFailed={!isRead}>
    <VynButton text="Try again" {...(isRead && tinted)} onPress={onRetry} />
  </ListError>
);

const styles = StyleSheet.create({
  page: { flex: 1, width: SCREEN_WIDTH },
  list: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.xl },
});
