import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AutoPayPicture } from './AutoPayPicture';

interface AutoPayMessageProps {
  /** Of the picture. */
  status: string;
  title: string;
  text: string;
  onBack?: () => void;
  /** The buttons. */
  foot: ReactNode;
}

/** A page that says where automatic payment stands while there is nothing to manage. */
export const AutoPayMessage = ({ status, title, text, onBack, foot }: AutoPayMessageProps) => (
  <RepaymentPage title="Auto-Pay" onBack={onBack} foot={foot}>
    <View style={styles.middle}>
      <AutoPayPicture status={status} width={PICTURE} />
      <VynText size="xl" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {text}
      </VynText>
    </View>
  </RepaymentPage>
);

/** On a small phone the words need the room. */
const PICTURE = Math.min(DIMENSIONS.WIDTHS.IMAGE_WIDTH, SCREEN_HEIGHT * 0.28);
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
