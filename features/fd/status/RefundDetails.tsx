/*
 * Loads the refund that belongs to the order id in the page's parameters and lists its ids, date
 * and amount. One state drives the page: `refund` is undefined while loading, "unread" if the
 * response had no status, and otherwise the refund itself. For pending, failed or incomplete
 * refunds, `getFDDetails` opens another page and returns undefined, so this page keeps its loading
 * state until it is replaced.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { getFDDetails, type Refund } from './getFDDetails';

const pageName = 'Page_RefundDetails';

/**
 * `formattedToday` needs `||` because it is "" for an invalid date, which `??` would let through
 * as an empty row. The other values are undefined if they are missing. Each `Header` is also the
 * React key of its row, so the headers must differ.
 */
const rowsOf = ({ utr, txnId, formattedToday, amount }: Refund) => [
  { Header: 'Refund ID:', Value: utr ?? 'Under Process' },
  { Header: 'Transaction ID:', Value: txnId ?? '-' },
  { Header: 'Transaction date:', Value: formattedToday || '-' },
  { Header: 'Transaction amount:', Value: amount ?? '-' },
];

/** Shows the refund that the customer gets if the bank couldn't open the FD. */
export default function RefundDetails() {
  const navigation = useNavigation();
  const orderId = useParams('RefundDetails')?.orderId;
  const [refund, setRefund] = useState<Refund | 'unread'>();

  // `useCallback` keeps this function the same between renders. Otherwise, the effect below would
  // run after each render and send the request again and again.
  const load = useCallback(async () => {
    if (!orderId) return navigation.replace('ErrorScreen');
    // On a retry, this replaces "unread" with undefined, so the error gives way to the loading
    // state.
    setRefund(undefined);
    setRefund(await getFDDetails(orderId, navigation));
  }, [orderId, navigation]);
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    load();
  }, [load]);

  const gotIt = () => {
    EventLogger.actionEvent({ action: 'Action_GotIt', pageName });
    navigation.goBack();
  };
  // "unread" is a non-empty string, so `!refund` is true only before a result has arrived. The
  // loading and error states therefore never overlap.
  return (
    <Screen
      navigation={navigation}
      isLoading={!refund}
      isError={refund === 'unread'}
      errorConfig={{
        errorTitle: 'We couldn’t load your refund details',
        errorDescription: 'Your money is safe. Please check again later.',
        onRetryPress: load,
      }}
      footer={<VynButton text="Got it" onPress={gotIt} />}
    >
      <CommonHeader
        text="Refund Details"
        onBackPress={navigation.goBack}
        left={<Icon name="help-outline" color={THEME.text_gray} />}
      />
      {refund && refund !== 'unread' && (
        <PageColumn isCentred>
          <RoundIcon name="account-balance" size={96} />
          <DashedLine style={styles.line} />
          {rowsOf(refund).map(({ Header, Value }) => (
            <View key={Header} style={styles.row}>
              <View style={styles.marker} />
              <VynText size="xs" color={THEME.text_body_main} textAlign="left">
                {Header}
              </VynText>
              <VynText size="xs" fontStyle="semiBold" textAlign="right" style={styles.value}>
                {Value}
              </VynText>
            </View>
          ))}
          <InfoContainer>
            <VynText size="xxs" textAlign="left">
              It will reflect in your account in 2-3 working days.
            </VynText>
          </InfoContainer>
        </PageColumn>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch' },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  marker: { width: 4, height: 16, borderRadius: 2, backgroundColor: THEME.waitlist_blue },
  value: { flex: 1 },
});
