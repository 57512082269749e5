import { StyleSheet, View } from 'react-native';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { Message } from '../../../ui/Message';
import type { ScreenProps } from '../../../ui/Screen';
import { AutoPayPicture } from './AutoPayPicture';

interface AutoPayMessageProps extends Pick<ScreenProps, 'foot'> {
  /** Of the picture. */
  status: string;
  title: string;
  text: string;
  onBack?: () => void;
}

/** A page that says where automatic payment stands while there is nothing to manage. */
export const AutoPayMessage = ({ status, title, text, onBack, foot }: AutoPayMessageProps) => (
  <RepaymentPage title="Auto-Pay" onBack={onBack} foot={foot}>
    <View style={styles.middle}>
      <Message picture={<AutoPayPicture status={status} />} title={title} paragraphs={[text]} />
    </View>
  </RepaymentPage>
);

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
