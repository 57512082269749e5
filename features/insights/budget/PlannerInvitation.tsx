/*
 * Suggests the budget planner once, in a drawer that leads to the benefits page. The drawer needs
 * two things: the caller wants it, and the stored flag shows that this is the first visit.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { keyValueStore } from '../../../platform/keyValueStore';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BudgetIllustration } from './BudgetIllustration';
import { openBudgetBenefits } from './openBudgetBenefits';

/**
 * A different key would make the dialog appear again for customers who have already seen it.
 */
const KEY = 'budgetModalShown';

/** Returns true only at the first call after the app was installed. */
async function isFirstVisit(): Promise<boolean> {
  // Must be read before the flag is written. The first call finds null and stores "true"; the
  // second finds "true" and stores "false". Any stored text counts as a visit.
  const isFirst = (await keyValueStore.get(KEY)) === null;
  await keyValueStore.set(KEY, String(isFirst));
  return isFirst;
}

/** Dialog that suggests creating a budget. It is shown only at the customer's first visit. */
export function PlannerInvitation({ isWanted }: { isWanted: boolean }) {
  const navigation = useNavigation();
  const [isBudgetModalShown, setIsBudgetModalShown] = useState(false);
  // Checks the flag at mount, whatever `isWanted` is. If `isWanted` becomes true later, the dialog
  // can still open during the same mount.
  useEffect(() => {
    // If the storage fails, the state stays false and the dialog doesn't appear.
    isFirstVisit().then(setIsBudgetModalShown, () => {});
  }, []);
  const close = () => setIsBudgetModalShown(false);
  // Closes the drawer first, so that it isn't still open when the customer comes back.
  const accept = () => {
    close();
    openBudgetBenefits(navigation, 'BudgetModal');
  };
  return (
    <Drawer isVisible={isWanted && isBudgetModalShown} closeModal={close} label="VynPlanner is here!">
      <DrawerMarker />
      <View style={styles.column}>
        <BudgetIllustration />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          VynPlanner is here!
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Stay on top of your spends with smart insights and an in-depth analysis of your expenses.
        </VynText>
        <VynButton text="Set Budget" onPress={accept} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
});
