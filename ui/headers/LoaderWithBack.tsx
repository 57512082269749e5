import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';
import { VynLoader } from '../VynLoader';
import { ARROW_TOP, BackArrow } from './BackArrow';

interface LoaderWithBackProps {
  onBack: () => void;
  /** True for a large loader on a black page, for example before a camera opens. */
  isDark?: boolean;
}

/** Shows a loader on the whole page, with a back arrow for iPhones, which have no back key. */
export const LoaderWithBack = ({ onBack, isDark = false }: LoaderWithBackProps) => (
  <View style={[styles.page, isDark && styles.dark]}>
    <VynLoader {...(isDark && { width: 200, height: 200 })} />
    <BackArrow
      onPress={onBack}
      icon="arrow-back"
      color={isDark ? THEME.text_white : THEME.text_black}
      style={styles.back}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  dark: { backgroundColor: THEME.bg_black },
  back: { position: 'absolute', top: ARROW_TOP, left: '7.5%' },
});
