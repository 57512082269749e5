/*
 * Turns one task record into a card with an icon, texts, the value of the reward and a progress
 * bar. `task` is untyped, so its values are read through lookup helpers, with fallbacks for
 * missing numbers and objects. `isCompleted` switches the second text, the colour of the chip and
 * the bar together.
 */
import { StyleSheet, View } from 'react-native';
import { booleanAt, checkForKey, numberAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

interface ActionBoxProps {
  task: unknown;
  /**
   * Inserted into the sentence as it is, so the caller has to format it. Used only for a completed
   * task.
   */
  parseCreditDate?: string;
}

/** Shows a task that the customer has to complete for a reward, and the customer's progress. */
export function ActionBox({ task, parseCreditDate }: ActionBoxProps) {
  const screen = objectAt('metaData.screens.VISIBLE_SCREEN', task);
  // Takes the first entry of `benefitSummaries`, whatever its key. `?? {}` keeps `Object.values`
  // from throwing if the object is missing; `benefit` is then undefined.
  const [benefit] = Object.values(objectAt('metaData.benefitSummaries', task) ?? {});
  const value = checkForKey('value', benefit, true) ?? '';
  // A missing flag counts as not completed.
  const isCompleted = booleanAt('customerStatus.completed', task) === true;
  // Left side of the progress text. An `instancesCount` of 2 with a `maxAllowed` of 5 gives "2/5";
  // if both are missing, the bar shows "0/1".
  const done = numberAt('customerStatus.instancesCount', task) ?? 0;
  const icon = stringAt('icon', screen);
  return (
    <View style={styles.box} accessible>
      <View style={styles.content}>
        {icon && <VynStoreImage uri={icon} containerStyle={styles.icon} />}
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left">
            {stringAt('title', screen)}
          </VynText>
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
            {isCompleted
              ? `Points will be credited on ${parseCreditDate ?? ''}`
              : stringAt('displayText', screen)}
          </VynText>
        </View>
        <View style={[styles.chip, isCompleted && styles.completedChip]}>
          <Coin />
          <VynText size="xxs" fontStyle="bold" color="white">
            {String(value)}
          </VynText>
        </View>
      </View>
      <View style={[styles.bar, isCompleted && styles.completedBar]}>
        <VynText size="xxs" fontStyle="semiBold" color="white">
          {isCompleted ? 'Task Completed' : `${done}/${numberAt('maxAllowed', task) ?? 1}`}
        </VynText>
      </View>
    </View>
  );
}

/**
 * `completedChip` and `completedBar` hold only a colour. They come last in their style arrays, so
 * they replace the default background and leave the layout unchanged.
 */
const styles = StyleSheet.create({
  box: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, overflow: 'hidden' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
    backgroundColor: THEME.text_gray,
  },
  completedChip: { backgroundColor: THEME.waitlist_blue },
  bar: { paddingVertical: DIMENSIONS.SPACING.xs, backgroundColor: THEME.bg_black },
  completedBar: { backgroundColor: THEME.state_success },
});
