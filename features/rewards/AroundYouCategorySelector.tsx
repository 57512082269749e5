/*
 * Lets the customer pick at most one category, or skip the choice, before the page with nearby
 * offers opens. The selection lives in local state until a button is pressed. `search` then logs
 * the action, writes the category code to the two shared places that hold the filter, and
 * navigates. Gaining focus resets the shared offer data, so each search starts afresh.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useNavigation } from '../../core/navigation/useNavigation';
import { AROUND_YOU_FILTER_DATA } from '../../shared/nearby/AROUND_YOU_FILTER_DATA';
import { emiStore } from '../../shared/nearby/emiStore';
import { useOfferAroundYouStore } from '../../shared/nearby/useOfferAroundYouStore';
import { Touchable } from '../../ui/buttons/Touchable';
import { UnderlineButton } from '../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';
import { HeaderComponent } from '../../ui/headers/HeaderComponent';
import { Screen } from '../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

const pageName = 'AroundYouCategorySelector';
/**
 * Adds the screen name to each Amplitude event. `details` is spread last, so a `screen_name` in it
 * would win.
 */
const count = (details: object) =>
  amplitudeLogEvent(amplitudeEvents.OFFERS_AROUND_YOU, { screen_name: pageName, ...details });

/** Tab of the rewards page on which the customer chooses a category of nearby offers, such as restaurants. */
export default function AroundYouCategorySelector() {
  const navigation = useNavigation();
  // Null means that no category is chosen, which also makes the Submit button inactive.
  const [categorySelected, setCategorySelected] = useState<string | null>(null);
  // The empty dependency list logs the page view once per mount, not each time the customer
  // returns to the page.
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    count({});
  }, []);
  // Unlike the effect above, this runs on each focus, so it also covers coming back from the
  // offers. The local selection isn't touched.
  useFocusEffect(() => useOfferAroundYouStore.getState().resetAroundYouData());

  // Shared by both buttons. Skip passes null, so a category that was highlighted but not submitted
  // is ignored.
  const search = (action: 'Submit' | 'Skip', code: string | null) => {
    // Without a code, the key is left out of both events instead of being sent as null.
    const chosen = code ? { categorySelected: code } : {};
    count({ action_name: action, ...chosen });
    EventLogger.actionEvent({ pageName, action, ...chosen });
    // Both places must be set before navigating, so that the next page starts with the new filter.
    // On Skip, null overwrites the code of an earlier search.
    AROUND_YOU_FILTER_DATA.storeFilter = code;
    useOfferAroundYouStore.setState({ categoryCodes: code });
    // Read at the moment of the press, so a remote value that arrived after rendering still
    // decides which page opens.
    navigation.navigate(remoteConfigValues.aroundYouOldConfig ? 'AroundYou' : 'NewAroundYou');
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <VynButton
            text="Submit"
            type={categorySelected ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => search('Submit', categorySelected)}
          />
          <UnderlineButton text="Skip" btnStyle={styles.skip} onPress={() => search('Skip', null)} />
        </>
      }
    >
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <View style={styles.title}>
          <HeaderComponent text="What kind of offers are you looking for?" alignment="left" />
        </View>
        <View role="radiogroup" style={styles.grid}>
          {emiStore.map(({ code, title, logoIcon }) => {
            // Derived from the single selected code, so choosing one category unchecks the
            // previous one.
            const isChosen = code === categorySelected;
            // Pressing the chosen category again clears it, which a usual radio button doesn't do.
            // Submit then becomes inactive again.
            return (
              <Touchable
                key={code}
                role="radio"
                state={{ checked: isChosen }}
                onPress={() => setCategorySelected(isChosen ? null : code)}
                style={[styles.category, isChosen && styles.chosen]}
              >
                {logoIcon()}
                <VynText
                  size="xxs"
                  fontStyle="semiBold"
                  textAlign="left"
                  numberOfLines={2}
                  style={styles.name}
                >
                  {title}
                </VynText>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * The widths give two columns: on a screen 400 wide, two tiles of 160 and a gap of 20 take 340,
 * while a third tile would need 520. The transparent border of `category` reserves its space, so a
 * tile doesn't shift when `chosen` colours it.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: DIMENSIONS.SPACING.l },
  title: { paddingRight: '10%' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: SCREEN_WIDTH * 0.05,
    rowGap: 15,
    paddingVertical: 8,
  },
  category: {
    width: SCREEN_WIDTH * 0.4,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  chosen: { borderColor: THEME.bg_button, backgroundColor: '#e6f5ff' },
  name: { flex: 1 },
  skip: { alignSelf: 'center' },
});
