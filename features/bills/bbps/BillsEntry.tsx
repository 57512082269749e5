/*
 * Builds the start page of the bill flow from two shared queries. The categories decide between
 * list, loader and error page, while the past bills just fill the card above them. Each time the
 * page gets the focus, the bill in progress is reset first, and then both queries are asked to
 * load if needed. Pressing a category tile hands its code to `handleRedirection`, together with
 * the navigation object.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { handleRedirection } from '../../../shared/bills/handleRedirection';
import { recentBills } from '../../../shared/bills/pastBills';
import { MyOrder } from '../../../shared/store/MyOrder';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { BillPage } from '../BillPage';
import { BillCard } from '../past/BillCard';
import { Tile, tileGrid } from '../Tile';
import { billCategories } from './categories';
import { startBill } from './useBBPSStore';

const pageName = 'BBPSEntry';
/**
 * `details` is spread last, so a key named `action` or `pageName` in it would replace the value
 * set here.
 */
const log = (action: string, details?: object) => EventLogger.actionEvent({ action, pageName, ...details });

/** Shows the recent bills and all categories of bills. */
export default function BillsEntry() {
  const navigation = useNavigation();
  // A failure matters only while `sections` is missing. Once there are sections, the list stays
  // visible even if `hasFailed` is true. With neither, the loader is shown.
  const { data: sections, hasFailed } = billCategories.useData();
  const past = recentBills(undefined).useData((query) => query.data);
  // Runs once per mount, unlike the focus effect below, so coming back to this page doesn't log a
  // second page view.
  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  useFocusEffect(() => {
    // Puts a new `billPayload` object into the store. A `fetchBill` that is still waiting compares
    // this object by reference, finds a different one and drops its response.
    startBill();
    billCategories.fetchIfNeeded();
    recentBills(undefined).fetchIfNeeded();
  });

  return (
    <BillPage
      title="Bill Payments"
      onBackPress={() => {
        log('backPressed');
        navigation.goBack();
        return true;
      }}
      textAlign="left"
      right={<MyOrder showQuestionMark={false} isBillsSelected onEvent={() => log('My_Purchase_Clicked')} />}
      isError={!sections && hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: billCategories.fetchIfNeeded }}
    >
      {sections ? (
        <ScrollView bounces={false} contentContainerStyle={styles.page}>
          <BillCard bills={past} horizontal />
          <SectionTitle title="All Categories" />
          {sections.map(({ title, categories }) => (
            <View key={title} style={styles.section}>
              <VynText size="xs" fontStyle="semiBold" textAlign="left" color={THEME.text_body_main}>
                {title}
              </VynText>
              <View style={tileGrid}>
                {categories.map(({ code, name, iconUrl, tags }) => (
                  <Tile
                    key={code}
                    name={name}
                    onPress={() => {
                      handleRedirection(navigation, code);
                      log('Biller_Clicked', { skuName: name, billerType: tags });
                    }}
                  >
                    <View style={styles.ground}>
                      <VynStoreImage uri={iconUrl} containerStyle={styles.icon} />
                    </View>
                  </Tile>
                ))}
              </View>
            </View>
          ))}
        </ScrollView>
      ) : (
        <VynLoader />
      )}
    </BillPage>
  );
}

/**
 * The ground is a circle, because its radius of 25 is half its width of 50. The icon of 26 leaves
 * a margin of 12 on each side.
 */
const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  ground: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: THEME.bg_blue_tint,
  },
  icon: { width: 26, height: 26 },
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.s },
});
