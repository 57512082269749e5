/*
 * Renders a row of tabs and, below it, the specimens of the chosen section. The section title held
 * in state drives everything: it marks the selected tab, filters the specimens and decides whether
 * `LongList` replaces the normal list. `entriesOf` flattens the sections into one array of titles
 * and specimens, so that a single `FlatList` can render both and needn't mount all of them at
 * once.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useParams } from '../../core/navigation/useParams';
import { Touchable } from '../../ui/buttons/Touchable';
import { CommonHeader } from '../../ui/headers/CommonHeader';
import { Screen } from '../../ui/Screen';
import { THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { LongList } from './LongList';
import type { Specimen } from './Section';
import { application } from './sections/application';
import { boxes } from './sections/boxes';
import { buttons } from './sections/buttons';
import { campaigns } from './sections/campaigns';
import { choices } from './sections/choices';
import { codes } from './sections/codes';
import { deposits } from './sections/deposits';
import { family } from './sections/family';
import { fields } from './sections/fields';
import { headers } from './sections/headers';
import { homeCards } from './sections/homeCards';
import { instalments } from './sections/instalments';
import { lists } from './sections/lists';
import { logos } from './sections/logos';
import { money } from './sections/money';
import { newCard } from './sections/newCard';
import { offers } from './sections/offers';
import { pages } from './sections/pages';
import { paymentSdk } from './sections/paymentSdk';
import { pictures } from './sections/pictures';
import { prompts } from './sections/prompts';
import { sheets } from './sections/sheets';
import { shops } from './sections/shops';
import { store } from './sections/store';
import { texts } from './sections/texts';
import { trips } from './sections/trips';

/**
 * The order here is the order of the tabs and of the full list. Titles must differ from each other
 * and from the two special tabs below, because a title serves as the tab's key and as the value to
 * filter by.
 */
const sections = [
  texts,
  money,
  buttons,
  choices,
  fields,
  codes,
  headers,
  boxes,
  sheets,
  prompts,
  pages,
  lists,
  pictures,
  logos,
  homeCards,
  instalments,
  offers,
  shops,
  store,
  campaigns,
  trips,
  application,
  newCard,
  paymentSdk,
  deposits,
  family,
];
/**
 * Not a section: this tab swaps the `FlatList` for `LongList`, so the title never reaches
 * `entriesOf`.
 */
const LONG_LIST = 'Long list';
const ALL = 'All';

/**
 * A string is a section's title and a tuple is a specimen. `renderItem` and `keyExtractor` tell
 * them apart with `typeof`.
 */
type Entry = Specimen | string;
/**
 * Puts each title directly before its specimens. A title that matches no section gives an empty
 * list.
 */
const entriesOf = (wanted: string): Entry[] =>
  sections
    .filter(({ title }) => wanted === ALL || wanted === title)
    .flatMap(({ title, specimens }) => [title, ...specimens]);

/** Page for developers that shows the app's UI components in their different states. */
export default function Gallery() {
  const navigation = useNavigation();
  // The route parameter only sets the first selection. After that, pressing a tab changes the
  // state and leaves the parameter as it was.
  const [section, setSection] = useState(useParams('Gallery')?.section ?? ALL);

  // The list has the section as its `key`, so choosing another tab mounts a new list that starts
  // at the top. Entry keys begin with the index because the same specimen name could occur in two
  // sections.
  return (
    <Screen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Gallery" onBackPress={navigation.goBack} />
      <ScrollView
        horizontal
        accessibilityRole="tablist"
        style={styles.menu}
        contentContainerStyle={styles.chips}
      >
        {[ALL, ...sections.map(({ title }) => title), LONG_LIST].map((title) => (
          <Touchable
            key={title}
            role="tab"
            state={{ selected: title === section }}
            onPress={() => setSection(title)}
            style={[styles.chip, title === section && styles.chosen]}
          >
            <VynText size="xxs" fontStyle="semiBold" color={title === section ? 'white' : 'black'}>
              {title}
            </VynText>
          </Touchable>
        ))}
      </ScrollView>
      {section === LONG_LIST ? (
        <LongList />
      ) : (
        <FlatList
          key={section}
          data={entriesOf(section)}
          keyExtractor={(entry, index) => `${index} ${typeof entry === 'string' ? entry : entry[0]}`}
          initialNumToRender={6}
          windowSize={5}
          tabIndex={0}
          contentContainerStyle={styles.list}
          renderItem={({ item }) =>
            typeof item === 'string' ? <Title text={item} /> : <Shown specimen={item} />
          }
        />
      )}
    </Screen>
  );
}

const Title = ({ text }: { text: string }) => (
  <VynText accessibilityRole="header" size="l" fontStyle="bold" textAlign="left" style={styles.title}>
    {text}
  </VynText>
);

/**
 * The tuple's second item gets a capitalised name because JSX treats lower-case tags as built-in
 * elements. Rendering it as a component also lets a specimen use hooks and keep its own state.
 */
const Shown = ({ specimen: [name, Component] }: { specimen: Specimen }) => (
  <View style={styles.specimen}>
    <VynText size="xxs" color="inactive" textAlign="left" style={styles.name}>
      {name}
    </VynText>
    <Component />
  </View>
);

/**
 * A `ScrollView` grows and shrinks by default. The zeros in `menu` stop that, so the row of tabs
 * stays as high as its chips and the list gets the rest of the page.
 */
const styles = StyleSheet.create({
  menu: { flexGrow: 0, flexShrink: 0, backgroundColor: THEME.bg_white },
  chips: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: THEME.bg_primary_background,
  },
  chosen: { backgroundColor: THEME.waitlist_blue },
  list: { paddingBottom: 48 },
  title: { marginTop: 24, marginHorizontal: 24 },
  specimen: { marginTop: 20 },
  name: { marginHorizontal: 24, marginBottom: 8 },
});
