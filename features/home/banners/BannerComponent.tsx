/*
 * Loads the campaigns for one screen and shows them as a strip that snaps from card to card, with
 * the offer tiles below it on the home tab. The outer component first asks useHoldBack whether
 * campaigns may appear; the inner one then fetches and draws them. A skeleton stands in until the
 * hold is over and the answer is there, and the section vanishes if there is nothing to show.
 * Presses are logged and then handed to redirectTo with the values from the campaign or the
 * configuration.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { RouteName } from '../../../core/navigation/Routes';
import { os } from '../../../platform/os';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { RedirectNavigator } from '../redirect/RedirectNavigator';
import { redirectTo } from '../redirect/redirectTo';
import { CampaignBanner } from './campaigns/CampaignBanner';
import { getHeaderText } from './campaigns/getHeaderText';
import { getPersonalizedBanners } from './campaigns/getPersonalizedBanners';
import { OffersItemTab } from './campaigns/OffersItemTab';
import { homeOfferTiles } from './campaigns/OfferTile';
import type { PersonalizedBanner } from './campaigns/PersonalizedBanner';

interface BannerComponentProps {
  /** The route of the screen that the strip stands on. */
  screenName: RouteName;
  navigation: RedirectNavigator;
}

/** The campaigns meant for one screen. It takes the whole width and, where there are none, no space. */
export function BannerComponent(props: BannerComponentProps) {
  // The split into two components matters: under 'always', Banners is not mounted and no request
  // goes out. During a timed hold it is mounted, so the request runs alongside the wait. An answer
  // after half a second is shown after two seconds, one after three seconds at three.
  const isHeldBack = useHoldBack();
  return isHeldBack === 'always' ? null : <Banners {...props} isHeldBack={isHeldBack} />;
}

function Banners({ screenName, navigation, isHeldBack }: BannerComponentProps & { isHeldBack: boolean }) {
  // Undefined means no answer yet and keeps the skeleton; an empty list is an answer and lets the
  // section disappear.
  const [banners, setBanners] = useState<PersonalizedBanner[]>();

  useEffect(() => {
    // Each run of the effect has its own flag. After unmounting or a change of screenName, a late
    // answer finds it false and is dropped, so it can't overwrite the banners of the newer screen.
    let isShown = true;
    getPersonalizedBanners(screenName).then((found) => isShown && setBanners(found));
    return () => {
      isShown = false;
    };
  }, [screenName]);

  if (isHeldBack || !banners) return <Skeleton style={styles.placeholder} />;

  const isHome = screenName === 'HomeScreen';
  const tiles = isHome ? homeOfferTiles() : [];
  // Tiles alone are enough to keep the section: no banners and three tiles make 3, and just the
  // strip is left out.
  if (banners.length + tiles.length === 0) return null;

  // The title may be empty. The home tab still draws the header then, because the link to all
  // offers sits in it, with a longer text that explains itself.
  const title = getHeaderText(screenName, banners.length);
  // The strip's side padding is half of what the card leaves free, which centres the first and the
  // last card. On a screen 400 wide, the family dashboard has cards of 320 and a padding of 40 on
  // each side.
  const width = screenName === 'FamilyPrimaryDashboard' ? SCREEN_WIDTH * 0.8 : DIMENSIONS.CONTAINER_WIDTH;
  return (
    <View style={styles.section}>
      {(isHome || title !== '') && (
        <View style={styles.header}>
          {title !== '' && (
            <VynText
              size="s"
              fontStyle="bold"
              textAlign="left"
              accessibilityRole="header"
              style={styles.title}
            >
              {title}
            </VynText>
          )}
          {isHome && (
            <Touchable label="View all offers" hitSlop={12} onPress={() => viewAllOffers(navigation)}>
              <VynText size="xxs" fontStyle="semiBold" color="primary">
                {title === '' ? 'View all offers' : 'View all'}
              </VynText>
            </Touchable>
          )}
        </View>
      )}
      {banners.length > 0 && (
        <FlatList
          horizontal
          data={banners}
          keyExtractor={({ uid }, index) => `${index} ${uid}`}
          showsHorizontalScrollIndicator={false}
          snapToInterval={width + GAP}
          decelerationRate="fast"
          initialNumToRender={2}
          contentContainerStyle={[styles.strip, { paddingHorizontal: (SCREEN_WIDTH - width) / 2 }]}
          renderItem={({ item }) => (
            <CampaignBanner
              banner={item}
              width={width}
              pressedOpacity={isHome ? 1 : undefined}
              onPress={() => openBanner(navigation, item)}
            />
          )}
        />
      )}
      {tiles.length > 0 && (
        <View style={styles.tiles}>
          {tiles.map((tile) => (
            <OffersItemTab key={tile.title} tile={tile} navigation={navigation} />
          ))}
        </View>
      )}
    </View>
  );
}

/** An iPhone shows campaigns as the remote configuration says: at once, after a moment or not at all. */
function useHoldBack(): boolean | 'always' {
  // Read once in the initialiser, so a configuration that arrives later doesn't change a strip
  // already mounted. Number accepts "2" as well as 2, and turns a missing value into NaN, which
  // ends in 'always'. Other platforms count as 1.
  const [visibility] = useState(() =>
    os.name === 'ios' ? Number(remoteConfigValues.iOSBannerVisibility) : 1,
  );
  // True from the first render for 2, so that banners don't flash up before the timer starts.
  const [isWaiting, setIsWaiting] = useState(visibility === 2);
  useEffect(() => {
    if (visibility !== 2) return;
    const wait = setTimeout(() => setIsWaiting(false), 2000);
    // Stops the timer on unmounting, before it can set state on a strip that is gone.
    return () => clearTimeout(wait);
  }, [visibility]);
  // For 1 isWaiting is false throughout; for 2 it turns from true to false after 2000 ms. Other
  // values, NaN included, hold the campaigns back for good.
  return visibility === 1 || visibility === 2 ? isWaiting : 'always';
}

/**
 * The event is logged before the redirection, so that currentRouteName still names the screen on
 * which the banner was pressed.
 */
function openBanner(navigation: RedirectNavigator, banner: PersonalizedBanner): void {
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

function viewAllOffers(navigation: RedirectNavigator): void {
  EventLogger.actionEvent({ pageName: 'DashboardHome', action: 'offerSection_view_all_pressed' });
  // Without this part of the configuration the three values are undefined, and redirectTo is
  // called with them all the same.
  const viewAll = remoteConfigValues.offersSectionConfig?.HomeScreen?.viewAll;
  redirectTo(navigation, viewAll?.redirectType, viewAll?.redirectValue, viewAll?.redirectParam);
}

/**
 * Used both as the gap between cards and in snapToInterval. The two must agree, or each swipe
 * would stop a little further from the card's edge.
 */
const GAP = DIMENSIONS.SPACING.sm;
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  placeholder: { width: '85%', height: 100, alignSelf: 'center', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  header: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  title: { flex: 1 },
  strip: { gap: GAP },
  tiles: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: '2%',
    rowGap: DIMENSIONS.SPACING.s,
  },
});
