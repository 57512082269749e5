/*
 * Renders a yes/no question about a store's details, logs the answer and then replaces the
 * question with a thank-you text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logStorePress } from '../../../shared/nearby/stores/logStoreEvent';
import { Button } from '../../../ui/buttons/Button';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Asks once whether the information about the store was correct. */
export function StoreFeedback({ storeId }: { storeId: string }) {
  // Lives only as long as this component, so the question appears again after the component is
  // mounted anew.
  const [isGiven, setIsGiven] = useState(false);
  // Returns a handler instead of logging directly. `answer('FeedBackNo')` runs during rendering,
  // and the event is sent only on the press. Hiding the buttons afterwards prevents a second
  // answer.
  const answer = (action: string) => () => {
    logStorePress('EmiStoreDetails', action, { storeId });
    setIsGiven(true);
  };
  if (isGiven) return <VynText color={THEME.text_gray}>Thank you for your feedback!</VynText>;
  return (
    <View style={styles.column}>
      <VynText fontStyle="medium">Was this information accurate?</VynText>
      <View style={styles.buttons}>
        <Button
          text="No"
          color={THEME.bg_button_gray}
          width={SCREEN_WIDTH * 0.3}
          shadow={false}
          onPress={answer('FeedBackNo')}
        />
        <Button text="Yes" width={SCREEN_WIDTH * 0.3} shadow={false} onPress={answer('FeedBackYes')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
