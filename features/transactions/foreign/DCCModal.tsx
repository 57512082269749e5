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

/**
 * Sheet that explains why a purchase abroad was charged in rupees (dynamic currency conversion, DCC). The app renders
 * this sheet once, above all pages.
 */
export default function DCCModal() {
  // The sheet is visible at first, because the app only loads this component when the customer opens the sheet.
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
