/*
 * Shows the frequently asked questions as small chips that wrap onto further lines. A press logs
 * the ids of the question and its category and then opens the answer page with the same two ids.
 * The list comes in as a prop, and nothing is stored here.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { TopQuery } from './helpCentre';

/**
 * Used for the chip's height, its touch area and its corner radius. A radius of 36 / 2 = 18 makes
 * the short ends half circles.
 */
const HEIGHT = 36;

export function TopQueries({ topQueries }: { topQueries: readonly TopQuery[] }) {
  const navigation = useNavigation();
  // Renames the backend's `q_id` and `cat_id` to the parameter names that `FaqAnswerScreen`
  // receives.
  const open = ({ q_id: questionId, cat_id: categoryId }: TopQuery) => {
    EventLogger.actionEvent({
      action: 'Click_TopQuery',
      pageName: 'CustomerSupport',
      categoryId,
      questionId,
    });
    navigation.navigate('FaqAnswerScreen', { questionId, categoryId });
  };
  return (
    <View style={styles.chips}>
      {topQueries.map((query) => (
        <Touchable
          key={`${query.cat_id} ${query.q_id}`}
          onPress={() => open(query)}
          hitSlop={hitSlopFor(HEIGHT)}
          style={styles.chip}
        >
          <VynText size="xxs" fontStyle="medium" numberOfLines={1}>
            {query.text}
          </VynText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
  },
  chip: {
    height: HEIGHT,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: HEIGHT / 2,
    backgroundColor: THEME.bg_white,
  },
});
