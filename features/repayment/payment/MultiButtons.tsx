import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { MultiButtonItem } from '../../../ui/buttons/MultiButtonItem';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { callBot } from '../../support/callBot';

interface MultiButtonsProps {
  navigation: Pick<AppNavigator, 'navigate'>;
  /** Adds the way home. */
  showDone?: boolean;
}

/** What can be done once a payment or a mandate has come to its end: ask about it, or go home. */
export const MultiButtons = ({ navigation, showDone = false }: MultiButtonsProps) => (
  <View style={styles.row}>
    <MultiButtonItem>
      <VynButton
        type={VynButtonTypes.SECONDARY_ACTIVE}
        text="Support"
        width={WIDTH}
        onPress={() => callBot(navigation, { calledFrom: 'default' })}
      />
    </MultiButtonItem>
    {showDone && (
      <MultiButtonItem>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Done"
          width={WIDTH}
          onPress={() => navigation.navigate('HomeScreen')}
        />
      </MultiButtonItem>
    )}
  </View>
);

const WIDTH = 120;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
});
