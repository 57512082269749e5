import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { EmptyListPicture } from './EmptyListPicture';

interface ListErrorProps {
  header?: string;
  description?: string;
}

/** What an empty list says. */
export function ListError({
  header = 'Sorry, no items were found!',
  description = "Please try another category or come back later as we're launching exciting new gift cards every day!",
}: ListErrorProps) {
  return (
    <View style={styles.column}>
      <EmptyListPicture size={SCREEN_WIDTH / 2} />
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold">
          {header}
        </VynText>
        <VynText color={THEME.text_body_main}>{description}</VynText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as the screen, also within a narrower column.
  column: { alignSelf: 'center', alignItems: 'center', width: SCREEN_WIDTH, paddingVertical: '5%' },
  texts: { width: '80%', gap: THEME.SPACING.s },
});
