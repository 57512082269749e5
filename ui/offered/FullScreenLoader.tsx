/*
 * Fills a screen with a centred loader and keeps the customer there while something is being
 * processed.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { ProcessingLoader } from '../ProcessingLoader';
import { Screen } from '../Screen';

interface FullScreenLoaderProps {
  showText?: boolean;
}

/**
 * The back handler returns true, which reports the press as handled without navigating.
 */
export function FullScreenLoader({ showText = false }: FullScreenLoaderProps) {
  return (
    <Screen navigation={useNavigation()} onBackPress={() => true} containerStyle={styles.page}>
      <ProcessingLoader showText={showText} />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
