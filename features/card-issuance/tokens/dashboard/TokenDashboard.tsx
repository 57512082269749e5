/*
 * Loads the customer's card tokens and shows them in two tabs, split by status. Each time the page
 * gains focus, `load` makes sure that the shared `tokenList` has data, and the page renders from
 * that same list. Choosing a tile opens its details, and a deletion there leads back here with the
 * token's id. If loading fails while the page is in front, the customer is sent to the card
 * controls.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { toast } from '../../../../platform/toast';
import { type TokenRecord, TokenStatusValue } from '../../../../shared/card-issuance/tokens/TokenRecord';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynList } from '../../../../ui/VynList';
import { VynText } from '../../../../ui/VynText';
import { EmptyTokensList } from '../kit/EmptyTokensList';
import { LineTab, TILE_HEIGHT } from '../kit/LineTab';
import { TokenModalInfo } from '../kit/TokenModalInfo';
import { TokenPage } from '../kit/TokenPage';
import { TokenTabs } from '../kit/TokenTabs';
import { tokenList } from '../tokenList';

const pageName = 'PageViewToken';
/**
 * These strings are also the keys of the token lists and of the tab titles, so they must match the
 * statuses in the data. Their order is the order of the tabs.
 */
const tabs = ['ACTIVE', 'DEACTIVATED'] as const;

/**
 * Page with the merchants that have saved the card. A second tab lists the merchants from which the customer has
 * removed the card.
 */
export default function TokenDashboard() {
  const navigation = useNavigation();
  const { calledFrom, removed } = useParams('tokenDashboard') ?? {};
  const { data: tokens, isLoading } = tokenList.useData();
  const [tokenStatus, setTokenStatus] = useState<(typeof tabs)[number]>('ACTIVE');
  const [showInfo, setShowInfo] = useState(false);
  // A ref, because changing it must not cause another render. It lasts as long as this page
  // instance.
  const hasLoaded = useRef(false);

  const log = (action: string, details: object) => EventLogger.actionEvent({ action, pageName, ...details });
  const load = async () => {
    // The first load discards older data, so a newly opened page starts with a fresh list. Later
    // visits to the same instance reuse what is there unless the list itself needs fetching.
    if (!hasLoaded.current) tokenList.invalidate();
    hasLoaded.current = true;
    // Must be read before `ensureData`, which can change the answer. It keeps the success event
    // from being logged when the data was already there.
    const isRequested = tokenList.needsFetch();
    try {
      await tokenList.ensureData();
      if (isRequested) log('merchant_matrix_api', { status: 'success' });
    } catch {
      log('merchant_matrix_api', { status: 'failed' });
      // The customer may have left during the request. Without this check, the message and the
      // navigation would interrupt them on another page.
      if (!navigation.isFocused()) return;
      toast.show('Please try after some time', 'long');
      navigation.navigate('PrimaryControls');
    }
  };
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    load();
  });
  // Returns to the first tab after the customer has deleted a token.
  useEffect(() => {
    // Depends on the id, so deleting a second token with another id triggers the effect again.
    // Without an id, the selected tab stays.
    if (removed) setTokenStatus('ACTIVE');
  }, [removed]);

  const open = (token: TokenRecord) => {
    log('merchant_token_clicked', { tokenReferenceId: token.tokenReferenceId });
    navigation.navigate('tokenDetails', { token, tokenStatus });
  };
  const create = () => navigation.navigate('tokenPush');
  // After saving a card, going back one step could reopen the page that saves as soon as it opens.
  // The customer therefore goes to the card controls instead.
  const goBack = () =>
    calledFrom === 'tokenUpdate' ? navigation.navigate('PrimaryControls') : navigation.goBack();

  // Falls back to an empty list while nothing is loaded or when the data has no entry for this
  // status.
  const shown = tokens?.[tokenStatus] ?? [];
  // The list's `key` is the status, so switching tabs mounts a new list and doesn't carry over the
  // scroll position.
  return (
    <TokenPage title="Card Tokens" isLoading={isLoading || !tokens} onBack={goBack}>
      <View style={styles.note}>
        <VynText size="xxs" color={THEME.text_body_main} style={styles.noteText}>
          Save your Quorvel securely on your favourite merchants to pay without CVV & card number.
        </VynText>
        <UnderlineButton text="Learn more" onPress={() => setShowInfo(true)} />
      </View>
      <TokenTabs
        tabs={tabs.map((name) => ({
          name,
          title: TokenStatusValue[name],
          count: tokens?.[name]?.length ?? 0,
        }))}
        selected={tokenStatus}
        onSelect={setTokenStatus}
      />
      {shown.length === 0 ? (
        <EmptyTokensList header="No saved card tokens" subheader="Create new token" onPress={create} />
      ) : (
        <VynList
          key={tokenStatus}
          data={shown}
          numColumns={2}
          rowHeight={TILE_HEIGHT}
          keyExtractor={({ tokenReferenceId }) => tokenReferenceId}
          renderItem={({ item }) => (
            <LineTab token={item} isActive={tokenStatus === 'ACTIVE'} onPress={open} />
          )}
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      )}
      <VynButton
        text="Create New Token"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => {
          log('create_new_tokens', {});
          create();
        }}
      />
      <TokenModalInfo isVisible={showInfo} onClose={() => setShowInfo(false)} />
    </TokenPage>
  );
}

const styles = StyleSheet.create({
  note: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  noteText: { lineHeight: 18 },
  list: { flex: 1, width: DIMENSIONS.CONTAINER_WIDTH },
});
