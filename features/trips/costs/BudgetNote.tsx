/*
 * Shows a small, left-aligned note in an info box. The box has the fixed container width, so it
 * lines up with other content of that width.
 */
import { StyleSheet } from 'react-native';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export const BudgetNote = ({ text }: { text: string }) => (
  <InfoContainer mainStyle={styles.box}>
    <VynText size="xxs" textAlign="left" style={styles.text}>
      {text}
    </VynText>
  </InfoContainer>
);

const styles = StyleSheet.create({ box: { width: DIMENSIONS.CONTAINER_WIDTH }, text: { lineHeight: 17 } });
