/*
 * Tells the customer that the app is locked and what is still possible. `MessagePage` receives the
 * picture, the texts and the UPI button as props, while the note about closed cards and `CardDebt`
 * are its children, in this order. The page keeps no state and loads nothing itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { CardDebt } from '../../../shared/repayment/bill/CardDebt';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MessagePage } from '../../../ui/MessagePage';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Page for customers whose cards are all closed. They can still use UPI. */
export default function CardClosure() {
  // The empty dependency list logs the visit once when the page appears, not again each time it
  // renders.
  useEffect(() => EventLogger.pageEvent({ pageName: 'CardClosure' }), []);
  return (
    <MessagePage
      picture={
        <RoundIcon name="lock" size={112} color={THEME.waitlist_blue} backgroundColor={THEME.bg_blue_tint} />
      }
      title="App Access Locked"
      paragraphs={['Your App access is locked as your card is closed.']}
      footer={<ContinueUPI isButton showAlways />}
    >
      <View style={styles.note}>
        <VynText size="xs">Currently we are not re-issuing cards once closed</VynText>
      </View>
      <CardDebt hadCard />
    </MessagePage>
  );
}

const styles = StyleSheet.create({
  note: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    marginTop: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_primary_background,
  },
});
