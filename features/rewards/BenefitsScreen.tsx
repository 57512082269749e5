/*
 * Builds a page of tabs and cards from a list in the remote config. The list is read when the page
 * mounts; after that, the index of the chosen tab is the one thing that changes. A press stores
 * the index, and the next render derives both the highlighted disc and the cards below from it.
 * Entries that lack a type or a title are left out instead of leaving a blank tab or card.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { objectsAt, stringAt } from '../../core/helpers/lookups';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useNavigation } from '../../core/navigation/useNavigation';
import { analytics } from '../../platform/analytics';
import { Touchable } from '../../ui/buttons/Touchable';
import { Image } from '../../ui/Image';
import { Icon } from '../../ui/icons/Icon';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, SHADOW, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/** Page with all benefits of the card except reward points. The texts come from the remote config. */
export default function BenefitsScreen() {
  const navigation = useNavigation();
  // The initializer runs on the first render only, so the list isn't looked up again while the
  // page is open and `selectedIndex` keeps pointing at the same entry. If the lookup finds
  // nothing, the page has no tabs.
  const [tabs] = useState(() => objectsAt('benefitsTab', remoteConfigValues.quorvelBenefits) ?? []);
  // Counts positions in `tabs`, not in the visible row. If the entry at position 1 has no type,
  // the second visible tab has index 2.
  const [selectedIndex, setSelectedIndex] = useState(0);
  useFocusEffect(() => analytics.event('Page_BenefitsScreen'));

  const leave = () => {
    navigation.navigate('Profile');
    // By the convention of React Native's BackHandler, true means that the press has been handled
    // and no default back action should follow.
    return true;
  };
  // Runs on every press, so pressing the tab that is already selected sends an event too, although
  // the state stays the same.
  const select = (index: number, tabName: string) => {
    setSelectedIndex(index);
    analytics.event('Action_BenefitsTab', { tabName });
  };
  return (
    <ScreenWithHeader navigation={navigation} onBackPress={leave} title="My Benefits">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map((tab, index) => {
            // Serves as React key, visible label and analytics name at once, so two tabs must not
            // share a type.
            const type = stringAt('type', tab);
            if (!type) return null;
            const isSelected = index === selectedIndex;
            return (
              <Touchable
                key={type}
                role="tab"
                state={{ selected: isSelected }}
                onPress={() => select(index, type)}
                style={styles.tab}
              >
                <View style={[styles.disc, isSelected && styles.selected]}>
                  <Drawing
                    url={stringAt(isSelected ? 'tabImageActive' : 'tabImageInActive', tab)}
                    size={30}
                  />
                </View>
                <VynText size="xxs" fontStyle="medium" numberOfLines={1} style={styles.type}>
                  {type}
                </VynText>
              </Touchable>
            );
          })}
        </View>
        {(objectsAt('data', tabs[selectedIndex]) ?? []).map((benefit) => {
          // Doubles as the React key of the card, so titles must differ within one tab.
          const title = stringAt('title', benefit);
          if (!title) return null;
          return (
            <View key={title} style={styles.card} accessible>
              <Drawing url={stringAt('imageUrl', benefit)} size={56} />
              <View style={styles.texts}>
                <VynText fontStyle="bold" textAlign="left">
                  {title}
                </VynText>
                <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
                  {stringAt('subtitle', benefit)}
                </VynText>
              </View>
            </View>
          );
        })}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Falls back to a star if the URL is missing or empty. The star takes 70% of the given size: 21
 * for a tab picture of 30, and about 39 for a card picture of 56.
 */
const Drawing = ({ url, size }: { url?: string; size: number }) =>
  url ? (
    <Image source={url} contentFit="contain" style={{ width: size, height: size }} />
  ) : (
    <Icon name="star" size={size * 0.7} color={THEME.bg_button} />
  );

/**
 * The disc has a transparent border from the start, so selecting a tab changes just the border
 * colour and the picture doesn't shift by the border's 2 units.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: DIMENSIONS.SPACING.r, paddingHorizontal: '7%', paddingVertical: '8%' },
  tabs: { flexDirection: 'row', justifyContent: 'space-around' },
  tab: { width: 80, minHeight: 80, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  selected: { borderColor: THEME.bg_button },
  type: { textTransform: 'capitalize' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: 2 },
});
