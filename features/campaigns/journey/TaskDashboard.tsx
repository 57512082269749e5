/*
 * Lays out the dashboard of a campaign from one untyped object. Texts, images, terms and questions
 * come from its nested screen description, whereas the tasks and dates are read from the object
 * itself. Each task is drawn by an `ActionBox`, and the terms and questions are folding blocks
 * that share one piece of state. Optional parts disappear if their data is missing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { objectAt, objectsAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { FoldingBlock } from '../../../shared/rewards/storeOffer/FoldingBlock';
import { BulletList } from '../../../ui/BulletList';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { ActionBox } from './ActionBox';
import type { JourneyStep } from './JourneyStep';

type Section = 'terms' | 'questions';

/** Shows the tasks of a journey campaign, with the campaign's last day, FAQs and terms. */
export function TaskDashboard({ data }: Pick<JourneyStep, 'data'>) {
  // Holds at most one section, so opening one block closes the other. Undefined means that both
  // are closed, as on the first render.
  const [open, setOpen] = useState<Section>();
  // Returns a press handler for one section. If `open` is 'terms', pressing the terms sets
  // undefined and folds them, while pressing the questions sets 'questions' and switches to them.
  const toggle = (section: Section) => () => setOpen(open === section ? undefined : section);
  const screen = objectAt('DASHBOARD_SCREEN', data);
  const [bannerURL, icon] = [stringAt('bannerURL', screen), stringAt('icon', screen)];
  const [until, parseCreditDate] = [stringAt('parseEndDate', data), stringAt('parseCreditDate', data)];
  // The empty list lets the page render without tasks. The heading then reads 'Tasks', because
  // only a length of exactly 1 gives the singular.
  const tasks = objectsAt('ActionData', data) ?? [];
  const terms = stringsAt('termsAndConditions', screen);
  // Each key is the text of a question and its value is the answer. The page shows them in the
  // order of the object's entries.
  const questions = objectAt('frequentlyAskedQuestions', screen);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.column}
    >
      {bannerURL && <VynStoreImage uri={bannerURL} containerStyle={styles.banner} showPlaceholder />}
      {icon && (
        <View style={[styles.tile, bannerURL ? styles.overBanner : styles.belowBack]}>
          <VynStoreImage uri={icon} containerStyle={styles.icon} />
        </View>
      )}
      {until && (
        <View style={styles.tag}>
          <VynText size="xxs" fontStyle="semiBold" color="pending">{`Valid till ${until}`}</VynText>
        </View>
      )}
      <VynText size="l" fontStyle="bold" color="primary" accessibilityRole="header" style={styles.text}>
        {stringAt('title', screen)}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {stringAt('displayText', screen)}
      </VynText>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.text}>
        {tasks.length === 1 ? 'Task' : 'Tasks'}
      </VynText>
      {tasks.map((task, place) => (
        <ActionBox key={place} task={task} parseCreditDate={parseCreditDate} />
      ))}
      <View style={styles.text}>
        {terms && (
          <FoldingBlock title="Terms and Conditions" isOpen={open === 'terms'} onPress={toggle('terms')}>
            <BulletList size="xxs" texts={terms} />
          </FoldingBlock>
        )}
        {questions && (
          <FoldingBlock title="FAQs" isOpen={open === 'questions'} onPress={toggle('questions')}>
            {Object.entries(questions).map(([question, answer]) => (
              <View key={question}>
                <VynText size="xxs" fontStyle="bold" textAlign="left">
                  {question}
                </VynText>
                <VynText size="xxs" textAlign="left">
                  {String(answer)}
                </VynText>
              </View>
            ))}
          </FoldingBlock>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * Side length of the icon's tile. `overBanner` also depends on it: the column's gap would put the
 * tile below the banner, so the negative margin first cancels that gap and then adds half a tile.
 * With 80, the tile moves up by 40 and its upper half covers the banner.
 */
const TILE = 80;
const styles = StyleSheet.create({
  page: { backgroundColor: THEME.bg_primary_background },
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingBottom: DIMENSIONS.SPACING.xl },
  banner: { width: SCREEN_WIDTH, height: 300 },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  overBanner: { marginTop: -TILE / 2 - DIMENSIONS.SPACING.sm },
  belowBack: { marginTop: 72 },
  icon: { width: 48, height: 48 },
  tag: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
    backgroundColor: THEME.pl_bg_status_pending,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
});
