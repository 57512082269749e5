/*
 * Loads the banners of a page and shows them as a horizontal strip that snaps to one banner at a
 * time, with the offer tiles below it on the home page. The hold-back is decided first: if the
 * banners never appear, `Banners` isn't mounted and no request is sent. Otherwise loading starts
 * at once, and a skeleton stays until the banners are loaded and the hold-back is over. Presses on
 * a banner or on the link to all offers are logged and then redirected.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { EventLogger } from '../../core/logging/EventLogger';
import type { RouteName } from '../../core/navigation/Routes';
import { os } from '../../platform/os';
import { Touchable } from '../../ui/buttons/Touchable';
import { Skeleton } from '../../ui/placeholders/Skeleton';
import { SectionTitle } from '../../ui/SectionTitle';
import { DIMENSIONS, SCREEN_WIDTH } from '../../ui/theme/THEME';
import { VynStoreImage } from '../../ui/VynStoreImage';
import type { RedirectNavigation } from '../links/RedirectNavigation';
import { redirectTo } from '../links/redirectTo';
import { getHeaderText } from './getHeaderText';
import { getPersonalizedBanners, type PersonalizedBanner } from './getPersonalizedBanners';
import { homeOfferTiles, OfferTiles } from './OfferTiles';

interface BannerComponentProps {
  screenName: RouteName;
  navigation: RedirectNavigation;
}

/**
 * Shows the campaign banners of a page across the full screen width. The component takes no space if the page has no
 * banners.
 */
export function BannerComponent(props: BannerComponentProps) {
  // Loading runs during the hold-back, not after it. If loading takes 1.5 seconds and the
  // hold-back 2, the banners appear after about 2 seconds, not 3.5.
  const isHeldBack = useHoldBack();
  return isHeldBack === 'always' ? null : <Banners {...props} isHeldBack={isHeldBack} />;
}

function Banners({ screenName, navigation, isHeldBack }: BannerComponentProps & { isHeldBack: boolean }) {
  // Undefined means that the banners are still loading, whereas an empty array means that the page
  // has none.
  const [banners, setBanners] = useState<PersonalizedBanner[]>();

  useEffect(() => {
    // Each run of the effect has its own flag. It drops a result that arrives after the component
    // is gone or after `screenName` has changed, so that a slow reply can't replace the banners of
    // the current page.
    let isShown = true;
    getPersonalizedBanners(screenName).then((found) => isShown && setBanners(found));
    return () => {
      isShown = false;
    };
  }, [screenName]);

  if (isHeldBack || !banners) return <Skeleton style={styles.placeholder} />;

  const isHome = screenName === 'HomeScreen';
  const tiles = isHome ? homeOfferTiles() : [];
  // On the home page, tiles alone are enough to keep the section, even if there are no campaign
  // banners.
  if (banners.length + tiles.length === 0) return null;

  // Tiles don't count for the title. A home page with tiles but no banners has an empty title, so
  // the link carries the longer text "See all offers" to make sense by itself.
  const title = getHeaderText(screenName, banners.length);
  const viewAll = {
    text: title === '' ? 'See all offers' : 'See all',
    label: 'See all offers',
    onPress: () => viewAllOffers(navigation),
  };
  // The side padding centres the banner at each snap position. On a screen 400 wide, a family
  // banner is 320 wide and the padding is 40. Banner n starts at 40 + n × (320 + GAP), so
  // scrolling by n × (320 + GAP) puts it 40 from the left edge again.
  const width = screenName === 'FamilyPrimaryDashboard' ? SCREEN_WIDTH * 0.8 : DIMENSIONS.CONTAINER_WIDTH;
  return (
    <View style={styles.section}>
      {(isHome || title !== '') && <SectionTitle title={title} more={isHome ? viewAll : undefined} />}
      {banners.length > 0 && (
        <FlatList
          horizontal
          data={banners}
          keyExtractor={({ uid }, index) => `${index} ${uid}`}
          showsHorizontalScrollIndicator={false}
          style={styles.list}
          snapToInterval={width + GAP}
          decelerationRate="fast"
          initialNumToRender={2}
          contentContainerStyle={[styles.strip, { paddingHorizontal: (SCREEN_WIDTH - width) / 2 }]}
          renderItem={({ item }) => (
            <Touchable
              label={item.name || 'Offer'}
              onPress={() => openBanner(navigation, item)}
              pressedOpacity={isHome ? 1 : undefined}
            >
              <VynStoreImage
                uri={item.outerBannerUrl}
                width={width}
                containerStyle={styles.picture}
                showPlaceholder
              />
            </Touchable>
          )}
        />
      )}
      {tiles.length > 0 && <OfferTiles tiles={tiles} navigation={navigation} />}
    </View>
  );
}

/**
 * Returns true while the banners must stay hidden, and "always" if they never appear. On iPhones, the remote config
 * decides whether the banners appear immediately, after two seconds or never.
 */
function useHoldBack(): boolean | 'always' {
  // The initial state is kept for the life of the component, so a later config change doesn't make
  // the banners jump. `Number` also accepts "2" as text. A missing value becomes NaN, which hides
  // the banners for good.
  const [visibility] = useState(() =>
    os.name === 'ios' ? Number(remoteConfigValues.iOSBannerVisibility) : 1,
  );
  const [isWaiting, setIsWaiting] = useState(visibility === 2);
  useEffect(() => {
    if (visibility !== 2) return;
    const wait = setTimeout(() => setIsWaiting(false), 2000);
    return () => clearTimeout(wait);
  }, [visibility]);
  // A value of 1 gives false from the start, and 2 gives true until the timer fires.
  return visibility === 1 || visibility === 2 ? isWaiting : 'always';
}

/**
 * The event is logged before the redirect, and also for a banner that leads nowhere. Its page name
 * comes from the navigation, not from the `screenName` that selected the banner.
 */
function openBanner(navigation: RedirectNavigation, banner: PersonalizedBanner): void {
  const { uid, name, redirectType, redirectValue, redirectParam } = banner;
  EventLogger.actionEvent({
    action: 'personalisedBannerClick',
    pageName: navigation.currentRouteName,
    bannerType: redirectType,
    value: redirectValue,
    uid,
    name,
  });
  redirectTo(navigation, redirectType, redirectValue, redirectParam);
}

function viewAllOffers(navigation: RedirectNavigation): void {
  EventLogger.actionEvent({ pageName: 'DashboardHome', action: 'offerSection_view_all_pressed' });
  const viewAll = remoteConfigValues.offersSectionConfig?.HomeScreen?.viewAll;
  redirectTo(navigation, viewAll?.redirectType, viewAll?.redirectValue, viewAll?.redirectParam);
}

/**
 * Used for both the space between banners and the snap interval. If the two differed, each swipe
 * would leave the strip further off centre.
 */
const GAP = DIMENSIONS.SPACING.sm;
const styles = StyleSheet.create({
  // Without `flexGrow: 0`, the horizontal list fills all available height on phones.
  list: { flexGrow: 0 },
  section: { gap: DIMENSIONS.SPACING.sm },
  placeholder: { width: '85%', height: 100, alignSelf: 'center', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  strip: { gap: GAP },
  picture: { borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
