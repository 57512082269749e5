import { StyleSheet, View } from 'react-native';
import { EmptyListPicture } from '../../../ui/placeholders/EmptyListPicture';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const texts = {
  TRANS: 'No transactions found',
  STATEMENTS: 'No stamentments found',
  DEFAULT: 'No details found',
};

/** There is nothing of that kind. */
export const EmptyComp = ({ type = 'TRANS' }: { type?: keyof typeof texts }) => (
  <View style={styles.column}>
    <EmptyListPicture size={SCREEN_WIDTH / 2} />
    <VynText fontStyle="bold">{texts[type]}</VynText>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.r },
});
