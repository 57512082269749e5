/*
 * Last view of the survey, with a green face and a thank-you text that screen readers can find as
 * a header. A timer tied to the page's focus opens the home page, so it doesn't pull the customer
 * away from another page that they have opened in the meantime.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { goHome } from '../../../shared/launch/router/goHome';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MoodFace } from './MoodFace';

/**
 * Time until the home page opens, in milliseconds.
 */
const SHOWN = 2000;

export function ThanksComponent() {
  const navigation = useNavigation();
  useFocusedTimeout(SHOWN, () => goHome(navigation));

  return (
    <View style={styles.column}>
      <MoodFace mood="green" size={96} />
      <AnnouncedText size="l" fontStyle="semiBold" accessibilityRole="header">
        Thank you for your feedback!
      </AnnouncedText>
      <VynText color={THEME.text_mild_gray}>Continue enjoying your Quorvel</VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
