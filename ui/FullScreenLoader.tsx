/*
 * Fills a page with a centred loading animation and, on request, two lines of text. It has no
 * timer or callback that ends the wait, so the code that shows it must also remove it.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '../core/navigation/useNavigation';
import { Screen } from './Screen';
import { THEME } from './theme/THEME';
import { LoaderAnimation } from './VynLoader';
import { VynText } from './VynText';

interface FullScreenLoaderProps {
  /**
   * The text speaks of an application, so it only suits waits for one.
   */
  showText?: boolean;
}

/** A page that only waits; the back key doesn't leave it. */
export function FullScreenLoader({ showText = false }: FullScreenLoaderProps) {
  return (
    <Screen navigation={useNavigation()} onBackPress={() => true} containerStyle={styles.page}>
      <LoaderAnimation />
      {showText && (
        <>
          <VynText>Processing Your Application</VynText>
          <VynText style={styles.note}>Please do not close</VynText>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: THEME.text_size_xxs, marginVertical: 5 },
});
