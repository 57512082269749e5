/*
 * Offers two ways to reach support in one `SupportDialog`: a phone number that starts a call, and
 * the email link that the dialog itself adds below this content. The caller owns the visibility:
 * `onClose` serves both as the close handler of the layer and as the action of "Got it", so it
 * must set `isVisible` to false.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '../../core/settings';
import { links } from '../../platform/links';
import { toast } from '../../platform/toast';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { SupportDialog } from './SupportDialog';

interface ContactUsModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Subject of the email that the customer can send to customer support. */
  subject: string;
}

async function callSupport(): Promise<void> {
  try {
    // Removes only spaces and hyphens, so "12 34-56" opens `tel:123456`, while a leading "+" is
    // kept.
    await links.open(`tel:${settings.supportPhone.replace(/[ -]/g, '')}`);
  } catch {
    // If the link can't be opened, the customer can still read the number and dial it by hand.
    toast.show(`Call us at ${settings.supportPhone}`, 'long');
  }
}

/** Shows how to reach customer support: phone number, opening hours and email ID. */
export const ContactUsModal = ({ isVisible, onClose, subject }: ContactUsModalProps) => (
  <SupportDialog
    isVisible={isVisible}
    onClose={onClose}
    swipe="any"
    label="Need Help?"
    mailLabel="Email Us: "
    subject={subject}
    doneText="Got it"
    onDone={onClose}
  >
    <VynText size="l" fontStyle="bold" accessibilityRole="header">
      Need Help?
    </VynText>
    <View style={styles.call}>
      <VynText>{'Say Hello @ '}</VynText>
      <UnderlineButton text={settings.supportPhone} fontStyle="semiBold" onPress={callSupport} />
    </View>
    <VynText size="xxs" color={THEME.text_body_main} style={styles.hours}>
      {'Mon - Sat, 10 am – 7 pm\nWe typically respond within 4 working hours.'}
    </VynText>
  </SupportDialog>
);

const styles = StyleSheet.create({
  call: { flexDirection: 'row', alignItems: 'center' },
  hours: { lineHeight: 21 },
});
