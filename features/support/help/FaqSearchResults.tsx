/*
 * Search page for the help questions. The text of the field goes into `useSearch`, which waits for
 * a pause in typing, searches the loaded questions and returns the hits. A press on a hit opens
 * its answer. If the search for the current text found nothing, the customer can ask the same text
 * in the chat.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { SearchField } from '../../../ui/forms/SearchField';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { AskInChat } from './AskInChat';
import { ENGLISH } from './HelpCentreState';
import { helpCentre } from './helpCentre';
import { QuestionRow } from './QuestionRow';
import { entriesOf, type SearchHit, search } from './searchFaq';

const pageName = 'FaqSearchResults';

/**
 * Pause in typing, in milliseconds, after which a search starts. Each change of the text starts
 * the wait again.
 */
const DEBOUNCE_MS = 300;

export default function FaqSearchResults() {
  const navigation = useNavigation();
  const [input, setInput] = useState('');
  const { hits, showBot } = useSearch(input);

  return (
    <ScreenWithHeader navigation={navigation} title="Search">
      <SearchField
        label="Search your queries"
        value={input}
        onChangeText={setInput}
        autoFocus
        maxLength={200}
      />
      <ScrollView contentContainerStyle={styles.hits} keyboardShouldPersistTaps="handled">
        {hits.map(({ quesId, catId, title }, index) => (
          <View key={`${catId} ${quesId}`} style={index > 0 && styles.parted}>
            <QuestionRow
              title={title}
              onPress={() =>
                navigation.navigate('FaqAnswerScreen', { questionId: quesId, categoryId: catId })
              }
            />
          </View>
        ))}
        {showBot && <AskInChat title="No results found" question={input} />}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * `by` is the input that `hits` were found for. It tells an empty result for the current text from
 * the initial state or an older result.
 */
const nothing: { hits: readonly SearchHit[]; by: string } = { hits: [], by: '' };

/**
 * Searches the help questions, debounced. The previous results stay visible until the new results arrive, unless the
 * customer has emptied the field.
 */
function useSearch(input: string): { hits: readonly SearchHit[]; showBot: boolean } {
  const help = helpCentre.useData(({ data }) => data);
  // `void` discards the return value, since React would take whatever an effect returns as its
  // cleanup function.
  useEffect(() => void helpCentre.fetchIfNeeded(), []);
  // Memoized because `entries` is a dependency of the search effect. A new array on each render
  // would restart the wait each time.
  const entries = useMemo(() => entriesOf(help?.categories ?? []), [help]);
  const language = help?.language ?? ENGLISH;
  const [found, setFound] = useState(nothing);

  useEffect(() => {
    if (input === '') return setFound(nothing);
    // Clearing the timer only stops a search that hasn't started. This flag covers one that is
    // already running: if "bil" is still being searched when the input becomes "bill", the late
    // result for "bil" is dropped.
    let isNewest = true;
    const wait = setTimeout(async () => {
      EventLogger.actionEvent({ action: 'InputSearch', pageName, input });
      const hits = await search(input, entries, language);
      if (!isNewest) return;
      EventLogger.actionEvent({ action: hits.length > 0 ? 'showResults' : 'showBot', pageName });
      setFound({ hits, by: input });
    }, DEBOUNCE_MS);
    return () => {
      isNewest = false;
      clearTimeout(wait);
    };
  }, [input, entries, language]);

  // The effect resets `found` only after this render, so old hits are hidden here for an emptied
  // field.
  if (input === '') return { hits: [], showBot: false };
  // If "abc" had no hits and the input is now "abcd", `found.by` is still "abc". The chat offer
  // therefore disappears until the search for "abcd" has finished.
  return { hits: found.hits, showBot: found.by === input && found.hits.length === 0 };
}

const styles = StyleSheet.create({
  hits: { width: SCREEN_WIDTH * 0.8, alignSelf: 'center', paddingVertical: DIMENSIONS.SPACING.r },
  parted: { borderTopWidth: 1, borderTopColor: THEME.divider_grey },
});
