/*
 * Draws the monthly progress towards 5X: a line behind three icons, a sentence and a button for
 * details. All of it follows from `moreCategoriesToTransact`, which sets the length of the line,
 * the wording and the sheet to open. Once `eligible5x` is true, the button leaves for another page
 * instead of opening a sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { FiveXData } from '../../../shared/campaigns/fiveX/format5xData';
import { outlined, VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CatIconList, ICON_HEIGHT } from './CatIconList';
import { FiveXUnlockedModal } from './FiveXUnlockedModal';
import { RewardsModal } from './RewardsModal';

interface FiveXBannerProps {
  data: FiveXData;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Width of the progress line. The index is the number of spending categories that the customer still needs to unlock 5X
 * reward points.
 */
const progress = ['100%', '50%', '0%', '0%'] as const;

/** Shows how close the customer is to 5X reward points this month. */
export function FiveXBanner({ data, navigation }: FiveXBannerProps) {
  const { topCategories, moreCategoriesToTransact, totalPoints, eligible5x } = data;
  // One flag serves both sheets, and `isUnlocked` picks which one it opens, so the two can't be
  // visible together.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Can be true while `eligible5x` is still false. In that state the button opens the sheet with
  // the expected points.
  const isUnlocked = moreCategoriesToTransact === 0;
  return (
    <View style={styles.card}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        5X Multiplier
      </VynText>
      <View style={styles.slots}>
        <View style={styles.line}>
          <DashedLine />
          <View style={[styles.done, { width: progress[moreCategoriesToTransact] }]} />
        </View>
        <CatIconList topCategories={topCategories} type="round" />
      </View>
      <View style={styles.row}>
        <VynText size="xxs" textAlign="left" style={styles.sentence}>
          <Sentence missing={moreCategoriesToTransact} sum={totalPoints} />
        </VynText>
        <VynButton
          text="Details"
          width="auto"
          height={40}
          {...outlined}
          onPress={() => (eligible5x ? navigation.navigate('FiveXUnlock') : setIsOpen(true))}
        />
      </View>
      <RewardsModal isVisible={isOpen && !isUnlocked} close={close} data={data} />
      <FiveXUnlockedModal isVisible={isOpen && isUnlocked} close={close} data={data} />
    </View>
  );
}

/**
 * Returns fragments, not text elements, because the caller wraps them in a `VynText` and the bold
 * amount must flow within the sentence.
 */
function Sentence({ missing, sum }: { missing: number; sum: number }) {
  // The spaces around the number belong to this string, as the sentences below put `{amount}`
  // directly between words. A sum of 250 becomes " 250.00 ".
  const amount = (
    <VynText size="xxs" fontStyle="bold">
      {` ${sum.toFixed(2)} `}
    </VynText>
  );
  if (missing === 0)
    return (
      <>You’ve unlocked 5X Multiplier this month. You’re eligible for{amount}on top 2 categories till now</>
    );
  if (missing === 1)
    return <>Spend on 1 more category to unlock 5X Multiplier to get{amount}on top 2 categories</>;
  // With two or three categories missing, no amount is shown and `sum` is unused.
  return <>{`Spend on ${missing} categories to unlock 5X Points on top 2 categories`}</>;
}

/**
 * The line must run between the middles of the outer icons. Three slots of 30% with equal gaps
 * have their middles at 15%, 50% and 85%, hence the insets of 15%. With one category missing, the
 * blue part is 50% wide and ends at the second icon. `top` is 55 / 2 = 27.5, half the height of an
 * icon.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  slots: { justifyContent: 'center' },
  line: { position: 'absolute', top: ICON_HEIGHT / 2, left: '15%', right: '15%' },
  done: { height: 2, marginTop: -1, backgroundColor: THEME.waitlist_blue },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  sentence: { flex: 1, lineHeight: 18 },
});
