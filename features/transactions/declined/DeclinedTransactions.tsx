/*
 * Requests the declined transactions once when the page opens and renders one of three states from
 * a single variable: loading while the list is undefined, rows if it has entries, or a "none"
 * message with common reasons if it is empty. A failed request leads to a toast and leaves the
 * page instead of adding an error state. Both filled states open the same article sheet through
 * `readMore`, and the header button hands over to the chat bot with a fixed launch message.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settings } from '../../../core/settings';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { ChatBotState } from '../../../shared/support/ChatBotState';
import { callBot } from '../../../shared/support/callBot';
import { Icon } from '../../../ui/icons/Icon';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { WebSheet } from '../../../ui/web/WebSheet';
import { DeclinedTxnsHelper } from './DeclinedTxnsHelper';
import { ReadMore, ReasonsBox } from './ReasonsBox';
import { type DeclinedTransaction, readDeclined } from './readDeclined';

const ARTICLE = `${settings.webUrl}/blog/how-to-avoid-credit-card-getting-declined/?qvapp=1`;
const botLaunchMessage = 'Transaction declined';

/** Page with the declined transactions since yesterday, and common reasons why transactions are declined. */
export default function DeclinedTransactions() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  // Undefined means that no answer has arrived, and an empty array means that nothing was
  // declined. Keep the two apart, because `isLoading` and the background colour depend on
  // undefined, while the "Woohoo" text is meant for the empty array.
  const [declinedTxns, setDeclinedTxns] = useState<readonly DeclinedTransaction[]>();
  const [showModal, setShowModal] = useState(false);
  const readMore = () => setShowModal(true);

  useEffect(() => {
    // Belongs to this run of the effect. The cleanup sets it to false, so an answer that arrives
    // after the customer has left neither sets state nor shows a toast nor navigates a second
    // time.
    let isOpen = true;
    analytics.event('Page_DashBoardAnalysis', { screen: 'Page_DeclinedTransactions' });
    // Both handlers go into one `then`, so the second one handles failures of the request but not
    // an exception thrown by the first.
    readDeclined().then(
      (declined) => isOpen && setDeclinedTxns(declined),
      (error) => {
        // An expired session ends here without a toast and without leaving the page.
        if (!isOpen || isSessionExpired(error)) return;
        // An HTTP status means that the backend has answered with an error. For example, a 404
        // gives "Please try after some time", while a request without a response has no status and
        // gives "Error in service".
        const hasAnswer = httpStatusOf(error) !== undefined;
        // Closes the page, because without data it would show its loading state forever. Only shows the error message
        // if no other page is open above this page.
        if (navigation.isFocused())
          toast.show(hasAnswer ? 'Please try after some time' : 'Error in service', 'long');
        // Runs even if another page is open above this one. Only the toast depends on the focus.
        navigation.leave();
      },
    );
    return () => {
      isOpen = false;
    };
  }, [navigation]);

  // The message is written to `ChatBotState` after the call to `callBot`, so this assignment has
  // the last word over anything that `callBot` sets before it returns.
  const openChat = () => {
    callBot(navigation, { calledFrom: 'help', botLaunchMessage });
    ChatBotState.botLaunchMessage = botLaunchMessage;
  };
  return (
    <ScreenWithHeader
      navigation={navigation}
      isLoading={declinedTxns === undefined}
      title="Declined Transaction"
      titleFontSize="m"
      right={<Icon name="chat" color={THEME.text_white} />}
      rightLabel="Chat"
      onRightPress={openChat}
      // Background colour behind the rounded corners of the white sheet.
      screenBgColor={declinedTxns ? THEME.tabs_top_primary : THEME.bg_white}
      // The white sheet extends to the bottom edge of the screen. Its content has a padding for the safe area.
      hasSafeArea={false}
    >
      <ScrollView
        style={styles.sheet}
        contentContainerStyle={[styles.page, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}
        showsVerticalScrollIndicator={false}
      >
        {declinedTxns && declinedTxns.length > 0 ? (
          <>
            <View style={styles.info}>
              <Icon name="info" size={18} color={THEME.waitlist_blue} />
              <VynText size="xs">Transactions declined in last 48 hrs</VynText>
            </View>
            {declinedTxns.map((each) => (
              <DeclinedTxnsHelper key={each.id} data={each} />
            ))}
            <ReadMore onPress={readMore} />
          </>
        ) : (
          <>
            <View style={styles.none}>
              <StatusMark isGood />
              <VynText size="m" fontStyle="bold">
                {'Woohoo!\nNo transactions declined!!'}
              </VynText>
              <VynText size="xxs" color={THEME.text_gray}>
                in last 48 hrs
              </VynText>
            </View>
            <ReasonsBox onReadMore={readMore} />
          </>
        )}
      </ScrollView>
      <WebSheet
        isVisible={showModal}
        url={ARTICLE}
        title="Why transactions get declined"
        close={() => setShowModal(false)}
        closesOnError
      />
    </ScreenWithHeader>
  );
}

/**
 * `flex: 1` lets the sheet fill the page even with little content. The bottom padding isn't set in
 * `page`, because it depends on the device's inset and is added while rendering.
 */
const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    borderTopLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderTopRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  info: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  none: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
});
