/*
 * Offers a home-service plan on a rent page, but only after two store queries have shown that it
 * can be sold. Mounting starts both requests; their results come back through selectors that
 * reduce them to a flag and an item number. The banner stays hidden until both are there, and a
 * press then logs the click and opens the story of that item.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Product } from '../../shared/store/Product';
import { homeServices } from '../../shared/store/plans/homeServices';
import { storeFeatures } from '../../shared/store/Service';
import { VynStoreEvent } from '../../shared/store/VynStoreEvent';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { RoundIcon } from '../../ui/icons/RoundIcon';
import { SectionTitle } from '../../ui/SectionTitle';
import { palette } from '../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/**
 * Shows a banner that opens the home-service plans. Hidden if the customer can't buy them. `text` is a heading above
 * the banner.
 */
export function OneAssistBanner({ text = '' }: { text?: string }) {
  const navigation = useNavigation();
  // Compares with `false`, so the banner also stays hidden while the data is loading or if the
  // `INSURANCE` entry is missing.
  const isOffered = storeFeatures.useData(({ data }) => data?.get('INSURANCE')?.disabled === false);
  // The first plan stands for the whole list. An empty list gives undefined, which hides the
  // banner.
  const itemNo = homeServices.useData(({ data }) => data?.[0]?.itemNo);
  // Must stay above the early return below: hooks have to run on every render, and without these
  // requests the banner could wait for data that nobody has asked for.
  useEffect(() => {
    void storeFeatures.fetchIfNeeded();
    void homeServices.fetchIfNeeded();
  }, []);
  if (!isOffered || !itemNo) return null;

  // Reads the route name at the time of the press. The same name goes into the event and into
  // `returnScreen`.
  const open = () => {
    const pageName = navigation.currentRouteName ?? '';
    VynStoreEvent.logAction({ action: 'HomeServiceBannerClicked', pageName });
    const storyType = Product.productTypes.HOMESERVICE;
    navigation.navigate('VynStoreStories', { storyType, itemNo, returnScreen: pageName });
  };
  return (
    <View style={styles.section}>
      {text !== '' && <SectionTitle title={text} />}
      <Touchable onPress={open} style={styles.banner}>
        <RoundIcon name="security" size={52} color={palette.green} backgroundColor={palette.white} />
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left">
            Repairs for home appliances
          </VynText>
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
            One plan covers all your appliances
          </VynText>
        </View>
        <Icon name="chevron-right" color={palette.green} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.r },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: palette.greenTint,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
