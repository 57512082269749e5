import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { callBot } from '../../../shared/support/callBot';
import { MultiButtonItem } from '../../../ui/buttons/MultiButtonItem';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';

interface MultiButtonsProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** True to show a button that opens the home page. */
  showDone?: boolean;
  /** Called when the customer presses "Try again". If this function is missing, the button is hidden. */
  onRetry?: () => void;
}

/** Shows the footer buttons after a payment or a mandate setup: try again, contact support or go home. */
export const MultiButtons = ({ navigation, showDone = false, onRetry }: MultiButtonsProps) => (
  <>
    {onRetry && <VynButton text="Try again" onPress={onRetry} />}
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
            {...(onRetry && tinted)}
            text="Done"
            width={WIDTH}
            onPress={() => navigation.navigate('HomeScreen')}
          />
        </MultiButtonItem>
      )}
    </View>
  </>
);

const WIDTH = 120;
const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
