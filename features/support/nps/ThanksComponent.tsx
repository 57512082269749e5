import { StyleSheet, View } from 'react-native';
import { useGoOnAfter } from '../../../core/navigation/useGoOnAfter';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { goHome } from '../../../shared/launch/router/goHome';
import { HeardText } from '../../../ui/HeardText';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MoodFace } from './MoodFace';

const SHOWN = 2000;

export function ThanksComponent() {
  const navigation = useNavigation();
  useGoOnAfter(SHOWN, () => goHome(navigation));

  return (
    <View style={styles.column}>
      <MoodFace mood="green" size={96} />
      <HeardText size="l" fontStyle="semiBold" accessibilityRole="header">
        Thank you for your feedback!
      </HeardText>
      <VynText color={THEME.text_mild_gray}>Continue enjoying your Quorvel</VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
