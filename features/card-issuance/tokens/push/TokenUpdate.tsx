/*
 * Sends the customer's approved selection to the backend as soon as the page opens, and shows what
 * became of it. `TokenUpdate` checks the route parameters, and `Pushed` runs the request through
 * `send` and keeps its result in `groups`. That one value drives the page: undefined means
 * loading, null leads to the failure view with a retry, and an array leads to the results. While a
 * request runs, the customer can't go back.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { Routes } from '../../../../core/navigation/Routes';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { useTask } from '../../../../core/navigation/useTask';
import { sendOnce } from '../../../../core/requests/sendOnce';
import { TokenApiViewModel } from '../../../../shared/card-issuance/tokens/TokenApiViewModel';
import type { TokenPushGroup } from '../../../../shared/card-issuance/tokens/TokenPushGroup';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { Redirect } from '../../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { TokenBox } from '../kit/TokenBox';
import { TokenPage } from '../kit/TokenPage';
import { tokenList } from '../tokenList';

const pageName = 'PageTokenUpdate';

/**
 * Saves the card at the selected merchants. Returns the merchants, grouped by the result. Returns [] if the response
 * was lost, and null if the backend refused the request.
 */
async function send(push: NonNullable<Routes['tokenUpdate']>): Promise<TokenPushGroup[] | null> {
  // The id is derived from the consent, so a retry on this page uses the same id as the first
  // attempt, while a new consent gets a different one.
  const sent = await sendOnce({
    id: `tokens ${push.consentId}`,
    send: () => TokenApiViewModel.postTokeniseCards(push),
    async find() {
      // Looks up the list of the same network that the request was sent for, because it is
      // compared with the merchants in `push`.
      const { merchants } = await TokenApiViewModel.getNetworkTokens(push.cardNetwork);
      // The customer can only select merchants that haven't saved the card. If one of them has saved the card now, this
      // request was successful.
      const hasArrived = merchants.some(
        ({ merchantId, isTokenized }) => isTokenized && push.merchants.includes(merchantId),
      );
      // The list tells which merchants have the card, but not the grouped results, so a match
      // gives an empty array. For example, if A and B were selected and B is now tokenized, the
      // result is [], even if A is not. Without a match, undefined reports that nothing was found.
      return hasArrived ? [] : undefined;
    },
    onEnd: tokenList.invalidate,
    texts: {
      made: 'Your card is now saved with the merchants you chose',
      notMade: 'We couldn’t save your card with the merchants you chose. Please try again.',
    },
  });
  // `made` holds either the groups from the response or the empty array from `find`. Of the other
  // outcomes only a refusal becomes null and offers a retry. The rest give [], so that the page
  // points to the token list and doesn't claim a failure.
  if (sent.is === 'made') return sent.made;
  return sent.is === 'refused' ? null : [];
}

/** Page that saves the card at the selected merchants and then shows the result for each merchant. */
export default function TokenUpdate() {
  // The parameters can be absent, and without them there is no consent to send, so the customer
  // goes back to the selection. The check sits outside `Pushed` because hooks can't be called
  // conditionally.
  const push = useParams('tokenUpdate');
  return push ? <Pushed push={push} /> : <Redirect to="tokenPush" />;
}

function Pushed({ push }: { push: NonNullable<Routes['tokenUpdate']> }) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /**
   * Merchants, grouped by whether they have saved the card. Undefined while the request is pending, null if the backend
   * refused it.
   */
  const [groups, setGroups] = useState<TokenPushGroup[] | null>();
  // Checking `isBusy` alone isn't enough: the request starts in an effect, after the first render,
  // and `groups` is still undefined then. Without the second check that render would show the
  // failure view. During a retry `groups` is still null, so `isBusy` has to signal the loading.
  const isLoading = isBusy || groups === undefined;

  // Serves both the automatic first attempt and the "Try again" button, and sends the same `push`
  // each time.
  const handleTokenPush = () =>
    run(async () => {
      const log = (status: string) =>
        EventLogger.actionEvent({ action: 'create_token_api', pageName, status });
      const sent = await send(push);
      setGroups(sent);
      // An empty array is truthy, so a lost response is logged as "success", in line with the
      // results view that it leads to. Only null is logged as "failed".
      log(sent ? 'success' : 'failed');
    });
  // Keeps the function from the first render, so that the effect can have an empty dependency
  // list. With `handleTokenPush` as a dependency, the effect would run after each render and send
  // the request again.
  const first = useRef(handleTokenPush);
  // `void` discards the promise, because an effect may only return a cleanup function or
  // undefined.
  useEffect(() => void first.current(), []);
  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  const seeTokens = () => {
    EventLogger.actionEvent({ pageName, action: 'see_your_tokens_pressed' });
    // Replaces this page instead of opening the dashboard on top of it, so that going back doesn't
    // lead to a finished request.
    navigation.replace('tokenDashboard', { calledFrom: 'tokenUpdate' });
  };

  // `canLeave` is false while loading, so `TokenPage` ignores back presses until the result is
  // known. An empty array counts as a result here too: the button then reads "See Your Tokens".
  return (
    <TokenPage title="Card Tokens" isLoading={isLoading} canLeave={!isLoading} onBack={navigation.goBack}>
      {groups ? <Results groups={groups} /> : <Failure />}
      <VynButton
        text={groups ? 'See Your Tokens' : 'Try again'}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={groups ? seeTokens : handleTokenPush}
      />
    </TokenPage>
  );
}

/**
 * Shown for a refused request. It has no button of its own, as the page below it renders "Try
 * again".
 */
const Failure = () => (
  <View style={styles.failure}>
    <StatusMark isGood={false} />
    <AnnouncedText size="m" fontStyle="semiBold" color={THEME.state_failed} accessibilityRole="header">
      Tokenisation failed
    </AnnouncedText>
    <AnnouncedText color={THEME.text_gray}>
      Encountered a system error while tokenising your card.
    </AnnouncedText>
    <AnnouncedText color={THEME.text_gray}>please try again</AnnouncedText>
  </View>
);

/**
 * Renders one section per group, in the order received. The status serves as the key, so it must
 * not occur twice in `groups`. Merchant names may repeat within a section, which is why their keys
 * also contain the index. The rows get no `onPress` and therefore can't be selected.
 */
const Results = ({ groups }: { groups: readonly TokenPushGroup[] }) => (
  <ScrollView showsVerticalScrollIndicator={false} style={styles.fill} contentContainerStyle={styles.results}>
    <VynText size="xxs" color={THEME.text_gray} textAlign="left">
      Merchants where you have saved your Quorvel
    </VynText>
    {/* `groups` is empty if all merchants had already saved the card, or if the response was lost. */}
    {groups.length === 0 && (
      <VynText textAlign="left" style={styles.title}>
        Tap “See Your Tokens” to see which merchants have saved your card.
      </VynText>
    )}
    {groups.map(({ status, title, data, infoText }) => (
      <Fragment key={status}>
        <VynText fontStyle="semiBold" textAlign="left" accessibilityRole="header" style={styles.title}>
          {title}
        </VynText>
        {data.map(({ merchantName, logoUrl }, index) => (
          <TokenBox key={`${merchantName} ${index}`} title={merchantName} logoSrc={logoUrl} status={status} />
        ))}
        {infoText && (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.info}>
            {infoText}
          </VynText>
        )}
      </Fragment>
    ))}
  </ScrollView>
);

/**
 * `fill` and `failure` both take up the remaining height, so the button stays at the bottom of the
 * page in either state.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  results: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  title: { marginTop: DIMENSIONS.SPACING.l, marginBottom: DIMENSIONS.SPACING.sm },
  info: { lineHeight: 18 },
  failure: {
    flex: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
});
