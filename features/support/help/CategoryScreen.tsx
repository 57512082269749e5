/*
 * Lists the questions of the help category that was selected before and unfolds the answer to one
 * of them at a time. The category comes from `HelpCategoryState`, which has to be filled before
 * this screen opens. The questions are observed there, so pulling down the list only needs to
 * refetch the help centre and store the new questions in that state.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { FaqAnswer } from './FaqAnswer';
import { HelpCategoryState } from './HelpCategoryState';
import { helpCentre } from './helpCentre';
import { QuestionRow } from './QuestionRow';

export default function CategoryScreen() {
  const navigation = useNavigation();
  const { selectedCategoryId, selectedCategoryName } = HelpCategoryState;
  const categoryId = selectedCategoryId ?? '';
  const questionData = useObserved(() => HelpCategoryState.selectedCategoryQuestions);
  // Id of the one unfolded question, or undefined if all are folded.
  const [openId, setOpenId] = useState<string>();

  const toggle = (questionId: string) => {
    EventLogger.actionEvent({
      action: 'helpQuestionClick',
      pageName: 'CategoryScreen',
      questionId,
      categoryId,
    });
    // With question "a" open, pressing "b" replaces it, and pressing "a" again folds it. The click
    // is logged either way.
    setOpenId(questionId === openId ? undefined : questionId);
  };
  const refresh = async () => {
    const { categories } = await helpCentre.refetch();
    const category = categories.find(({ id }) => id === selectedCategoryId);
    // Only the questions of the first section are taken. A category without sections gives an
    // empty list, while a category that is missing from the new data leaves the old questions in
    // place.
    if (category) HelpCategoryState.selectedCategoryQuestions = category.section[0]?.question ?? [];
  };

  return (
    <ScreenWithHeader
      navigation={navigation}
      title={selectedCategoryName ?? 'Help'}
      screenBgColor={THEME.bg_white}
    >
      <FlatList
        data={questionData ?? []}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <>
            <QuestionRow
              title={item.title}
              icon={item.id === openId ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
              state={{ expanded: item.id === openId }}
              onPress={() => toggle(item.id)}
            />
            {item.id === openId && (
              <View style={styles.answer}>
                <FaqAnswer question={item} categoryId={categoryId} />
              </View>
            )}
          </>
        )}
        ItemSeparatorComponent={Rule}
        ListEmptyComponent={
          <ListError
            header="We have no answers on this topic yet"
            description="Please choose another topic in Help."
          />
        }
        refreshControl={<PullToRefresh title="Refreshing" onRefresh={() => void refresh().catch(() => {})} />}
        contentContainerStyle={styles.list}
      />
    </ScreenWithHeader>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders; an inline
 * function would make React remount the separators each time.
 */
const Rule = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  list: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', paddingVertical: DIMENSIONS.SPACING.s },
  answer: { paddingBottom: DIMENSIONS.SPACING.r },
  rule: { height: 1, backgroundColor: THEME.divider_grey },
});
