import { StyleSheet } from 'react-native';
import { useNavigation } from '../core/navigation/useNavigation';
import { BasicScreen } from './BasicScreen';
import { ProcessingLoader } from './ProcessingLoader';

/**
 * Shows a full-screen loader, for example while a card application is processed. The back key doesn't close this page.
 */
export const BasicFullScreenLoader = ({ showText = false }: { showText?: boolean }) => (
  <BasicScreen navigation={useNavigation()} onBackPress={() => true} containerStyle={styles.page}>
    <ProcessingLoader showText={showText} />
  </BasicScreen>
);

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
