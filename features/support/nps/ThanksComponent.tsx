import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { useGoOnAfter } from '../../../core/navigation/useGoOnAfter';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MoodFace } from './MoodFace';

const SHOWN = 2000;

export function ThanksComponent({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  useGoOnAfter(SHOWN, () => navigation.navigate('HomeScreen'));

  return (
    <View style={styles.column}>
      <MoodFace mood="green" size={96} />
      <VynText size="l" fontStyle="semiBold" accessibilityRole="header">
        Thank you for your feedback!
      </VynText>
      <VynText color={THEME.text_mild_gray}>Continue enjoying your Quorvel</VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
