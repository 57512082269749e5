/*
 * Shows one card token and lets the customer delete it. The token comes from the route's
 * parameters, but once `tokenList` contains it as deactivated, that newer record replaces it, and
 * the page changes to its deleted form. Deletion takes one of two ways, chosen by card network: a
 * request whose effect is checked in the token list, or a conversation with the support bot. After
 * a successful request, the dashboard opens with the id of the deleted token.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../../core/helpers/dates';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { Routes } from '../../../../core/navigation/Routes';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { useTask } from '../../../../core/navigation/useTask';
import { changeSetting } from '../../../../core/requests/changeSetting';
import { toast } from '../../../../platform/toast';
import { TokenApiViewModel } from '../../../../shared/card-issuance/tokens/TokenApiViewModel';
import {
  type TokenRecord,
  type TokenStatus,
  TokenStatusValue,
} from '../../../../shared/card-issuance/tokens/TokenRecord';
import { networkNames } from '../../../../shared/controls/questionTexts';
import { callBot } from '../../../../shared/support/callBot';
import { BorderedBox } from '../../../../ui/boxes/BorderedBox';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { DashedLine } from '../../../../ui/DashedLine';
import { Redirect } from '../../../../ui/Redirect';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { RenderImage } from '../kit/RenderImage';
import { TokenPage } from '../kit/TokenPage';
import { tokenList } from '../tokenList';

const pageName = 'PageViewTokenDetails';

/**
 * Has an entry for each token status, so the lookup by `tokenStatus` below can't miss.
 */
const pills: Readonly<Record<TokenStatus, { color: string; backgroundColor: string }>> = {
  ACTIVE: { color: palette.green, backgroundColor: palette.greenTint },
  SUSPENDED: { color: palette.amber, backgroundColor: palette.amberTint },
  DEACTIVATED: { color: palette.red, backgroundColor: palette.redTint },
};

/**
 * A missing or empty date gives "-", and so does a formatter result that is empty.
 */
const dateOf = (date?: string) => (date && getFormattedDate({ date })) || '-';

/**
 * Returns the name of the company that created the token. The heading above the details shows the company's brand name
 * instead, which can be different.
 */
const creatorOf = ({ merchantName, merchantAlias, tokenReferenceId }: TokenRecord) =>
  merchantName || merchantAlias || `TRID : ${tokenReferenceId}`;

/**
 * The titles also serve as React keys, so they must differ from each other. `updatedAt` counts as
 * the deletion date only for a removed token. For other tokens, the page shows the same field as
 * the last use.
 */
const rowsOf = (token: TokenRecord, isRemoved: boolean): [title: string, value: string][] => [
  ['Created', dateOf(token.createdAt)],
  ['Token Type', token.requesterTypeDescription || token.requesterType || '-'],
  ['Token created By', creatorOf(token)],
  ['Network', token.networkType ? networkNames[token.networkType] : '-'],
  ...(isRemoved ? [['Deleted', dateOf(token.updatedAt)] as [string, string]] : []),
];

/** Page about a merchant that has saved the card. The customer can remove the card there. */
export default function Tokendetails() {
  // The parameters can be missing, and then there is nothing to show. Checking this in a separate
  // component lets `Details` call its hooks with a token that surely exists.
  const params = useParams('tokenDetails');
  return params?.token ? <Details {...params} /> : <Redirect />;
}

function Details({ token: opened, tokenStatus: openedAs }: NonNullable<Routes['tokenDetails']>) {
  const navigation = useNavigation();
  const { tokenReferenceId } = opened;
  // The list of deactivated tokens can be absent, which counts as not found. Both the display and
  // the check after a deletion use this function, so they agree on what "removed" means.
  const findRemoved = ({ DEACTIVATED }: Partial<Record<TokenStatus, TokenRecord[]>>) =>
    DEACTIVATED?.find((each) => each.tokenReferenceId === tokenReferenceId);
  // Subscribes to the shared list, so the page updates when a refreshed list contains the token as
  // deactivated.
  const removed = tokenList.useData(({ data }) => data && findRemoved(data));
  // Record and status are switched together. A token opened as 'ACTIVE' and later found among the
  // removed ones gets the red pill, the "Deleted" row and no delete button.
  const [token, tokenStatus] = removed ? [removed, 'DEACTIVATED' as const] : [opened, openedAs];
  const { merchantAlias, merchantName, tokenMerchantId, merchantLogoUrl, updatedAt, networkType } = token;
  const { isBusy, run } = useTask();
  const isRemoved = tokenStatus === 'DEACTIVATED';
  // Prefers the alias, the reverse of `creatorOf`. Because `||` also skips empty strings, an empty
  // alias with the name "Shop" gives "Shop".
  const title = merchantAlias || merchantName || `TRID : ${tokenMerchantId ?? ''}`;

  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  const log = (status: string, flowType?: string) =>
    EventLogger.actionEvent({ action: 'deleteToken', pageName, status, tokenReferenceId, flowType });

  // Runs as a task, so the button shows its loading state while `isBusy` is true.
  const remove = () =>
    run(async () => {
      const { isInForce } = await changeSetting({
        id: `token ${tokenReferenceId}`,
        // The id is taken from the opened token and stays the same when the displayed record is
        // replaced.
        send: () => TokenApiViewModel.updateToken(tokenReferenceId, 'DEACTIVATED'),
        query: tokenList,
        // Success is judged by the token list and not by the response, so a deletion also counts
        // if its response was lost.
        isInForce: (tokens) => findRemoved(tokens) !== undefined,
        texts: {
          made: `Your card is no longer saved with ${title}`,
          notMade: `We couldn’t remove your card from ${title}. Please try again.`,
        },
      });
      // Covers two cases: `false`, where the token is known to be still there, and a missing
      // value, where the result isn't known. Both are logged as failed, but only the first shows
      // the message below, which would be misleading for the second.
      if (!isInForce) {
        log('failed');
        if (isInForce === false) toast.show('Please try after some time', 'long');
        return;
      }
      toast.show('Token Deleted Successfully!', 'long');
      log('success', 'api');
      // Returned and not called, so that `run` receives the navigation. The id makes the dashboard
      // select its first tab.
      return () => navigation.navigate('tokenDashboard', { removed: tokenReferenceId });
    });

  const handleDelete = () => {
    // Only tokens on the VISA network are deleted by request. Other networks, and tokens without a
    // network, go to the support bot.
    if (networkType === 'VISA') return remove();
    // The flow type keeps the two ways apart in the logs. Here the event marks the handover to the
    // bot, since the token itself hasn't changed yet.
    log('success', 'bot');
    callBot(navigation, { calledFrom: 'default' });
  };

  // The button appears only for 'ACTIVE', so a suspended token can be viewed but not deleted here.
  // Inside the row callback, `title` is the row's title and hides the merchant title from above.
  return (
    <TokenPage title="Card Token Details" onBack={navigation.goBack}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <BorderedBox shadow borderRadius={24} style={styles.box}>
          <RenderImage logoUrl={merchantLogoUrl} width={64} />
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            {title}
          </VynText>
          {!isRemoved && updatedAt && (
            <VynText size="xxs" color={THEME.text_gray}>{`Last used on ${dateOf(updatedAt)}`}</VynText>
          )}
          <View style={[styles.pill, { backgroundColor: pills[tokenStatus].backgroundColor }]}>
            <VynText size="xxs" fontStyle="semiBold" color={pills[tokenStatus].color}>
              {`${TokenStatusValue[tokenStatus]} token`}
            </VynText>
          </View>
          <DashedLine style={styles.line} />
          {rowsOf(token, isRemoved).map(([title, value]) => (
            <View key={title} style={styles.row}>
              <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.rowTitle}>
                {title}
              </VynText>
              <VynText size="xxs" fontStyle="bold" textAlign="right" numberOfLines={3} style={styles.value}>
                {value}
              </VynText>
            </View>
          ))}
        </BorderedBox>
      </ScrollView>
      {tokenStatus === 'ACTIVE' && (
        <VynButton
          text="Delete Token"
          type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={handleDelete}
        />
      )}
    </TokenPage>
  );
}

/**
 * Titles and values share a row 2 to 3: of 300 units, the title gets 120 and the value 180. Long
 * values wrap within their share, up to three lines.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: DIMENSIONS.SPACING.xs },
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.m,
  },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
  },
  line: { alignSelf: 'stretch', marginVertical: DIMENSIONS.SPACING.xs },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'baseline' },
  rowTitle: { flex: 2 },
  value: { flex: 3 },
});
