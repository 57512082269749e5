/*
 * Puts the home tab together: a scrolling page of sections, with the EMI drawer, the "Scan and
 * pay" button and the prompts beside it. DashboardHome owns the frame and pulling to refresh, and
 * useDashboardHome runs the screen's side of the logic. The sections are a memoized component that
 * gets nothing but the navigation, so they load and update on their own. The product type and the
 * kind of card holder decide about two of them.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { BalanceEmiDrawer } from '../../../shared/emi/bill/BalanceEmiDrawer';
import { refreshHomeTab } from '../../../shared/home/dashboard/refreshHomeTab';
import { ExploreDashboard } from '../../../shared/home/explore/ExploreDashboard';
import { handleBackButtonClick } from '../../../shared/home/prompts/handleBackButtonClick';
import { ScanAndPayBtn } from '../../../shared/upi/home/ScanAndPayBtn';
import { retryUpiHome } from '../../../shared/upi/home/useUpiHome';
import { BasicScreen } from '../../../ui/BasicScreen';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { HomePrompts } from '../prompts/HomePrompts';
import { SuggestedActionsBanner } from '../suggestions/SuggestedActionsBanner';
import { UpiHome } from '../upi/UpiHome';
import { MigrationBanner } from './move/MigrationBanner';
import { RepaymentHelp } from './repayment/RepaymentHelp';
import { FDStatusBanner } from './sections/FDStatusBanner';
import { RecentTransactions } from './sections/RecentTransactions';
import { RekycBanner } from './sections/RekycBanner';
import { TopContainer } from './top/TopContainer';
import { useDashboardHome } from './useDashboardHome';
import { useHomeTab } from './useHomeTab';

export default function DashboardHome() {
  const navigation = useNavigation();
  useDashboardHome(navigation);
  // UPI data is retried separately, because refreshHomeTab alone wouldn't cover an attempt that
  // failed. Just the result of refreshHomeTab is handed back to PullToRefresh; the UPI retry isn't
  // part of it.
  const refresh = () => {
    retryUpiHome();
    return refreshHomeTab();
  };

  // The drawer, the button and the prompts are siblings of the ScrollView, so they don't scroll
  // away with the page.
  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={handleBackButtonClick}
      barStyle="light-content"
      statusBgColor={palette.deepBlue}
      screenBgColor={THEME.featured_card_bg}
    >
      <ScrollView
        refreshControl={
          <PullToRefresh onRefresh={refresh} tintColor={palette.white} style={styles.refresh} />
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <HomeSections navigation={navigation} />
      </ScrollView>
      <BalanceEmiDrawer navigation={navigation} />
      <ScanAndPayBtn />
      <HomePrompts />
    </BasicScreen>
  );
}

/** Sections of the home tab. Each section reads its own data, so that a response only re-renders one section. */
const HomeSections = memo(function HomeSections({ navigation }: { navigation: ScreenNavigation }) {
  // The comparison is made inside the selector, so a change between two other product types still
  // gives false.
  const isSecured = useHomeTab((state) => state.productType === 'SECURED');
  // A family member with an add-on card doesn't owe the bill and gets no help with repaying it.
  const owesBill = useIsMainHolder();
  return (
    <>
      <View style={styles.firstCards}>
        <TopContainer navigation={navigation} />
        <RekycBanner navigation={navigation} />
        <MigrationBanner navigation={navigation} />
        <SuggestedActionsBanner screenName="HomeScreen" navigation={navigation} />
      </View>
      <UpiHome />
      <RecentTransactions navigation={navigation} />
      {isSecured && <FDStatusBanner navigation={navigation} />}
      <ExploreDashboard navigation={navigation} />
      <BannerComponent screenName="HomeScreen" navigation={navigation} />
      {owesBill && <RepaymentHelp />}
    </>
  );
});

const styles = StyleSheet.create({
  // On iPhones, moves the spinner of pull to refresh in front of the blue background.
  refresh: { zIndex: 1 },
  firstCards: { gap: DIMENSIONS.SPACING.r },
  // Leaves space for the "Scan and pay" button, which floats above the page.
  page: { gap: DIMENSIONS.SPACING.l, paddingBottom: 96 },
});
