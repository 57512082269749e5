import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { Forex } from '../../../shared/transactions/foreign/Forex';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const title = 'What are DCC transactions?';

/** Explains transactions abroad that were charged in rupees. Rendered once for the whole app. */
export default function DCCModal() {
  // Initially true, because this component is mounted when the customer opens the sheet for the first time.
  const [isVisible, setIsVisible] = useState(true);
  const close = () => setIsVisible(false);
  useEffect(() => {
    const { eventSubscriber } = new Forex();
    const stops = [
      eventSubscriber.addListener('open', () => setIsVisible(true)),
      eventSubscriber.addListener('close', () => setIsVisible(false)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  const learnMore = () => {
    close();
    EventLogger.actionEvent({ action: 'LearnMore', pageName: 'DCCModal' });
    new NavigationService().navigate('FaqAnswerScreen', { categoryId: 12, questionId: 16 });
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} label={title}>
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="s" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        <VynText size="xxs" style={styles.text}>
          A Dynamic Currency Conversion (DCC) is an international transaction where you pay an internationally
          located merchant in Indian rupees. In such cases you will incur forex fees twice.
        </VynText>
        <UnderlineButton text="Learn more" onPress={learnMore} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 19 },
});
