/*
 * Asks for confirmation in a drawer before it activates the current deal. The deal lives in
 * `useTickingDealStore`; after the request, `reload` updates it, and an active deal replaces the
 * button and the drawer with `TransactNow`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { activateDeal } from './dealRequests';
import { TransactNow } from './TransactNow';

/** Button that activates a deal. If the deal is already active, the button opens the merchant's page. */
export function ActivationComponent({ reload }: { reload: () => Promise<void> }) {
  const navigation = useNavigation();
  const deal = useTickingDealStore((state) => state.currentDeal);
  const [isAsking, setIsAsking] = useState(false);
  const { isBusy, run } = useTask();
  // Comes after all hooks, because the deal can become active while this component is mounted and
  // the number of hooks must not change then.
  if (deal?.isActive) return <TransactNow navigation={navigation} />;

  async function activate() {
    // Turns a rejection into a value, so that a failed request doesn't skip the steps below.
    const error = await activateDeal().then(
      () => null,
      (reason) => reason,
    );
    // Reloads the deal even after an error, because the deal may be active although the response was lost.
    await reload();
    // Waits for the reload, so the drawer stays open with its loading button until the state of
    // the deal is known.
    setIsAsking(false);
    // Reads the store directly, because `deal` still holds the value from the render in which the
    // button was pressed.
    const { currentDeal } = useTickingDealStore.getState();
    // Stays silent if the deal turned out to be active, or if the session has expired.
    if (error && !currentDeal?.isActive && !isSessionExpired(error)) toast.show('Something went wrong');
  }

  // Trying to close the drawer sets `isAsking` to `isBusy`: it stays open during the activation
  // and closes otherwise.
  return (
    <>
      <VynButton text="Activate Now" onPress={() => setIsAsking(true)} />
      <Drawer isVisible={isAsking} closeModal={() => setIsAsking(isBusy)} label="Activate this deal">
        <DrawerMarker />
        <View style={styles.column}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            Ready to shop?
          </VynText>
          <VynText color={THEME.text_body_main}>
            {`You can use the deal from ${deal?.merchantName ?? 'this merchant'} only for a short time after you activate it.`}
          </VynText>
          <VynButton
            text="Activate"
            type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={() => run(activate)}
          />
        </View>
      </Drawer>
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
