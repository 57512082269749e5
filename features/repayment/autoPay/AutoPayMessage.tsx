import { StyleSheet, View } from 'react-native';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { Message } from '../../../ui/Message';
import type { ScreenProps } from '../../../ui/Screen';
import { AutoPayIllustration } from './AutoPayIllustration';

interface AutoPayMessageProps extends Pick<ScreenProps, 'footer'> {
  /** Mandate status, which determines the picture. */
  status: string;
  title: string;
  text: string;
  onBack?: () => void;
}

/** Page that only shows a message about AutoPay, for example that the bank still has to confirm the mandate. */
export const AutoPayMessage = ({ status, title, text, onBack, footer }: AutoPayMessageProps) => (
  <RepaymentPage title="Auto-Pay" onBack={onBack} footer={footer}>
    <View style={styles.middle}>
      <Message picture={<AutoPayIllustration status={status} />} title={title} paragraphs={[text]} />
    </View>
  </RepaymentPage>
);

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
