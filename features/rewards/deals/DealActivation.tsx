/*
 * Counts down the time left for the current deal, which comes from the store and not from
 * navigation parameters. Each time the page gets focus, it checks the deal's status, or leaves for
 * the offers if there is no deal. `RewardsData` watches the same store and lays the message about
 * earned points over the page. `TransactNow` in the footer leads on to the merchant.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ClockTimer } from '../../../shared/nearby/ClockTimer';
import { HowDoesThisWork } from '../../../shared/nearby/HowDoesThisWork';
import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { HeaderBottomDividerDeals } from '../../../shared/rewards/deals/HeaderBottomDividerDeals';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { shareShop } from '../../../shared/sharing/shareShop';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HowDoesThisWorkConditions } from './HowDoesThisWorkConditions';
import { RewardsData } from './RewardsData';
import { TransactNow } from './TransactNow';

/**
 * Used for both the share event and `RewardsData`, so that their events carry the same page name.
 */
const pageName = 'DealActivation';

/** Shows how much time is left to use an activated deal, with instructions. */
export default function DealActivation() {
  const navigation = useNavigation();
  // Can be missing: the page renders once before the focus effect leaves for the offers, so the
  // code below reads the deal with `?.`.
  const deal = useTickingDealStore((state) => state.currentDeal);
  useFocusEffect(() => {
    // Reads the store at the moment of focus instead of using `deal` from a render, which could be
    // older.
    const { currentDeal, checkStatus } = useTickingDealStore.getState();
    // Opens the list of offers if a deep link has opened this page, because links can't pass a deal.
    if (currentDeal) checkStatus();
    else navigation.navigate('Offers');
  });

  // Logs the press first, so it is recorded whether or not the customer goes on to share.
  const share = () => {
    EventLogger.actionEvent({ action: 'click_referral_activation', pageName });
    shareShop(deal?.merchantName);
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.tabs_top_primary}
      footer={<TransactNow navigation={navigation} />}
    >
      <CommonHeader
        text=""
        backgroundColor={THEME.tabs_top_primary}
        color={THEME.text_white}
        onBackPress={navigation.goBack}
        left={<Icon name="share" size={18} color={THEME.text_white} />}
        rightLabel="Share this deal"
        onRightPress={share}
      />
      <HeaderBottomDividerDeals merchantName={deal?.merchantName} isOfferActivated={deal?.isActive} />
      <ScrollView contentContainerStyle={styles.content}>
        <VynText fontStyle="semiBold" color="white">
          Time left to avail this offer
        </VynText>
        <ClockTimer totalTime={getExpiryTime(deal?.expiry)} format="HMS" />
        <HowDoesThisWork
          titleText="How does this offer work?"
          bulletPointsList={HowDoesThisWorkConditions.TRANSACT}
        />
      </ScrollView>
      <RewardsData pageName={pageName} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.xl,
  },
});
