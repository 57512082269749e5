/*
 * Shows the help categories as a horizontal row of tabs, with the questions of the chosen one
 * below. The ID in the navigation parameters selects the first tab; after that the choice lives in
 * the state of `Categories`. A press on a question opens its answer page, and a category without
 * questions offers the chat.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AskInChat } from './AskInChat';
import { type FaqCategory, questionsOf } from './faq';
import { HelpLogo } from './HelpLogo';
import { HelpPage } from './HelpPage';
import { QuestionRow } from './QuestionRow';

/** Page with all help categories as tabs. Below the tabs are the questions of the selected category. */
export default function NewCategoryScreen() {
  // Without parameters this gives the text "undefined", which is treated like any unknown ID: the
  // first category is shown.
  const id = String(useParams('NewCategoryScreen')?.id);
  // The ID is also the key, so opening the page with another category mounts `Categories` again.
  // Without it, `chosenId` would keep its old value, because `useState` reads `openedWith` only on
  // the first render.
  return (
    <HelpPage title={() => 'Help topics'}>
      {({ categories }) => <Categories key={id} categories={categories} openedWith={id} />}
    </HelpPage>
  );
}

function Categories({ categories, openedWith }: { categories: readonly FaqCategory[]; openedWith: string }) {
  const navigation = useNavigation();
  const [chosenId, setChosenId] = useState(openedWith);
  const strip = useRef<ScrollView>(null);
  // Falls back to the first category for an unknown ID. `chosen` is undefined only if there are no
  // categories at all.
  const chosen = categories.find(({ id }) => id === chosenId) ?? categories[0];
  const questions = chosen ? questionsOf(chosen) : [];
  // Scrolls so that one tab stays visible before the chosen one. On a screen 400 wide a tab is 128
  // wide, so the tab with index 3 scrolls to 256 and appears second from the left. This runs on
  // layout, not on a press, so the row doesn't jump when the customer picks a tab.
  const moveToChosen = () =>
    strip.current?.scrollTo({ x: (categories.indexOf(chosen) - 1) * TAB_WIDTH, animated: false });

  // `chosen.id` is read without a check, but only for existing tabs and questions. Both lists are
  // empty if `chosen` is undefined.
  return (
    <>
      <View style={styles.bar}>
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          onLayout={moveToChosen}
          accessibilityRole="tablist"
        >
          {categories.map(({ id, name, logo_url }) => (
            <Touchable
              key={id}
              role="tab"
              state={{ selected: id === chosen.id }}
              onPress={() => setChosenId(id)}
              style={styles.tab}
            >
              <HelpLogo url={logo_url} size={44} />
              <VynText size="xxs" fontStyle={id === chosen.id ? 'bold' : 'medium'} numberOfLines={2}>
                {name}
              </VynText>
              {id === chosen.id && <View style={styles.marker} />}
            </Touchable>
          ))}
        </ScrollView>
      </View>
      <ScrollView contentContainerStyle={styles.questions}>
        {questions.map(({ id: questionId, title }, index) => (
          <View key={questionId} style={index > 0 && styles.parted}>
            <QuestionRow
              title={title}
              onPress={() => navigation.navigate('FaqAnswerScreen', { questionId, categoryId: chosen.id })}
            />
          </View>
        ))}
        {questions.length === 0 && <AskInChat title="We have no answers on this topic yet" />}
      </ScrollView>
    </>
  );
}

/**
 * Used for the tab style and for the scroll position, which is only right if both agree. Three
 * tabs fill 96% of the screen, so the edge of a fourth one hints that the row scrolls.
 */
const TAB_WIDTH = SCREEN_WIDTH * 0.32;
const styles = StyleSheet.create({
  bar: { backgroundColor: THEME.bg_white, borderBottomWidth: 1, borderBottomColor: THEME.divider_grey },
  tab: {
    width: TAB_WIDTH,
    height: 100,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingTop: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.xs,
  },
  marker: {
    position: 'absolute',
    bottom: 0,
    width: '35%',
    height: 5,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: THEME.bg_button,
  },
  questions: { width: SCREEN_WIDTH * 0.8, alignSelf: 'center', paddingVertical: DIMENSIONS.SPACING.r },
  parted: { borderTopWidth: 1, borderTopColor: THEME.divider_grey },
});
