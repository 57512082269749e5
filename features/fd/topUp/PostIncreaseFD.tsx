/*
 * Ends an FD top-up with a result page. The status from useTopUpStatus decides what appears: once
 * it is FD_CREATED, the page shows the new limit, and until then a message that the limit has not
 * changed. Reaching that status also starts a refetch of the deposits and balances and a new read
 * of the limit increase offer, whose result decides whether a second button leads back to
 * SelectFDScreen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { balances } from '../../../shared/cardBill/balances';
import { deposits } from '../../../shared/fd/deposits';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { TopUpMoneyComp } from './TopUpMoneyComp';
import { useTopUpStatus } from './useTopUpStatus';

const pageName = 'PostIncreaseFD';

/** Shows the new credit limit after the customer has added money to the FD. */
export default function PostIncreaseFD() {
  const navigation = useNavigation();
  const { topUp, state } = useTopUpStatus(pageName);
  useFocusEffect(() => EventLogger.pageEvent({ pageName }));
  // Optional chaining makes a missing top-up count as not done, so topUp.newFDLimit is read below
  // only when the record exists.
  const isDone = topUp?.status === 'FD_CREATED';
  // Starts false and stays false if the offer can't be read, because the rejection is swallowed.
  // The second button is then simply left out.
  const [mayGoOn, setMayGoOn] = useState(false);
  // Depends on isDone alone, so a new topUp object with the same status doesn't trigger another
  // refetch.
  useEffect(() => {
    if (!isDone) return;
    // The new FD changes both the deposit list and the card balances, so copies fetched before it
    // are out of date.
    refetchQueries([deposits, balances]);
    // Checks if the customer can increase the limit again. If so, a button to continue appears.
    readCreditLimitIncrease().then(setMayGoOn, () => {});
  }, [isDone]);

  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Your new credit limit"
      {...state}
      footer={
        <>
          <VynButton text="See my FDs" onPress={() => navigation.replace('MyFDPage')} />
          {mayGoOn && (
            <UnderlineButton
              text="Increase my limit again"
              onPress={() => navigation.replace('SelectFDScreen')}
            />
          )}
        </>
      }
    >
      {isDone ? (
        <PageColumn isCentred isInMiddle>
          <StatusMark isGood />
          <View style={styles.card}>
            <AnnouncedText size="m" fontStyle="bold">
              Your credit limit has increased
            </AnnouncedText>
            {topUp.newFDLimit && (
              <View style={styles.limit}>
                <TopUpMoneyComp amount={topUp.newFDLimit} size="big" animated />
              </View>
            )}
            <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
              You can use your full limit right away. Your FD keeps earning interest.
            </VynText>
          </View>
        </PageColumn>
      ) : (
        <ListError header="Your credit limit has not changed yet" description="" />
      )}
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.l,
  },
  limit: {
    paddingHorizontal: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  text: { lineHeight: 20 },
});
