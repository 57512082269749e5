/*
 * Tells the customer that the account they chose doesn't match the registered email ID, and shows
 * whichever of the two addresses is known. It keeps no state: the parent decides when the sheet is
 * visible, and both closing and asking for help go back to it through callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { EmailSheet, SheetButton, type SheetProps } from '../../../shared/launch/email/EmailSheet';
import { MailIllustration } from '../../../shared/launch/email/MailIllustration';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface InvalidEmailModalProps extends SheetProps {
  /** Email ID of the account that the customer has chosen, or "" if the account has no email ID. */
  selectedEmail: string;
  /**
   * Null leaves out the second line, so the sheet then names at most the account that was used.
   */
  registeredEmail: string | null;
  /**
   * Asking for help doesn't call `close` here, so the parent decides whether this sheet stays
   * open.
   */
  onNeedHelp: () => void;
}

export function InvalidEmailModal(props: InvalidEmailModalProps) {
  const { isVisible, close, selectedEmail, registeredEmail, onNeedHelp } = props;
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      title="Mismatch in Email ID"
      picture={<MailIllustration mark="warning" width={120} />}
      minHeight={260}
    >
      <View style={styles.lines}>
        {selectedEmail !== '' && <Line text="You signed in with" email={selectedEmail} />}
        {registeredEmail && <Line text="Your registered email is" email={registeredEmail} />}
      </View>
      <SheetButton text="Switch" onPress={close} />
      <Touchable onPress={onNeedHelp} style={styles.help}>
        <Icon name="help-outline" size={18} color={THEME.waitlist_blue} />
        <VynText color="primary" fontStyle="medium">
          {' Need help?'}
        </VynText>
      </Touchable>
    </EmailSheet>
  );
}

/**
 * The address is nested in the outer text, so it flows and wraps with the sentence; the space in
 * the template keeps the two apart.
 */
const Line = ({ text, email }: { text: string; email: string }) => (
  <VynText color={THEME.text_body_main} style={styles.line}>
    {`${text} `}
    <VynText fontStyle="semiBold">{email}</VynText>
  </VynText>
);

const styles = StyleSheet.create({
  lines: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.xs, marginBottom: DIMENSIONS.SPACING.s },
  line: { lineHeight: 21 },
  help: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
});
