/*
 * Puts together the store's landing page: a fixed header, and below it a scrolling column of
 * banners, services, brands, search and gift card categories. The page holds no state of its own.
 * It turns presses on brands and categories into navigation, with the pressed value as a route
 * parameter, while the other sections get no callbacks from here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { MyOrder } from '../../../shared/store/MyOrder';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { Categories } from '../giftCards/Categories';
import { TrendingVouchers } from '../giftCards/TrendingVouchers';
import { ServicesBar } from './ServicesBar';
import { TopBrands } from './TopBrands';
import { VynStoreSearchBar } from './VynStoreSearchBar';

/**
 * This one value is logged as the screen name, tells the banners which page they are on, and is
 * sent to the search as returnScreen. Changing it therefore affects all three uses.
 */
const pageName = 'Store';

/** Home page of the store, in the `Store` tab. */
export default function Vouchers() {
  const navigation = useNavigation();
  // The visit is logged on focus and not on mount, because a tab can stay mounted while another
  // page is shown.
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  return (
    <Screen
      navigation={navigation}
      // Back does nothing, because tabs have no previous page.
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <CommonHeader
        text="VynStore"
        textAlign="left"
        showBack={false}
        color={THEME.text_white}
        backgroundColor={THEME.tabs_top_primary}
        left={<MyOrder />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <BannerComponent screenName={pageName} navigation={navigation} />
        <ServicesBar />
        <TopBrands
          onPress={(searchedKey) =>
            navigation.navigate('VynStoreSearch', { searchedKey, returnScreen: pageName })
          }
        />
        <SectionTitle title="Search Gift Card" />
        <VynStoreSearchBar />
        <Categories
          rows={2}
          onCategoryPress={(category) => navigation.navigate('VynStoreVouchers', { category })}
        />
        <TrendingVouchers />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
});
