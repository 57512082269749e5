import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { callBot } from '../../../shared/support/callBot';
import { MultiButtonItem } from '../../../ui/buttons/MultiButtonItem';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface MultiButtonsProps {
  navigation: Pick<AppNavigator, 'navigate'>;
  /** Adds the way home. */
  showDone?: boolean;
  /** For what has failed. */
  onRetry?: () => void;
}

/** What can be done once a payment or a mandate has come to its end: ask about it, or go home. */
export const MultiButtons = ({ navigation, showDone = false, onRetry }: MultiButtonsProps) => (
  <View style={styles.foot}>
    {onRetry && (
      <VynButton
        type={VynButtonTypes.ACTIVE}
        text="Try again"
        width={VynButtonWidthSize.LARGE}
        onPress={onRetry}
      />
    )}
    <View style={styles.row}>
      <MultiButtonItem>
        <VynButton
          {...tinted}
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
  </View>
);

const WIDTH = 120;
const styles = StyleSheet.create({
  foot: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
