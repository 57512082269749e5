/*
 * Shows the loader animation, and with `showText` also asks the customer to wait. The fragment
 * adds no view, so the parent lays out the parts.
 */
import { StyleSheet } from 'react-native';
import { THEME } from './theme/THEME';
import { LoaderAnimation } from './VynLoader';
import { VynText } from './VynText';

export const ProcessingLoader = ({ showText = false }: { showText?: boolean }) => (
  <>
    <LoaderAnimation />
    {showText && (
      <>
        <VynText>Processing Your Application</VynText>
        <VynText style={styles.note}>Please do not close</VynText>
      </>
    )}
  </>
);

const styles = StyleSheet.create({ note: { fontSize: THEME.text_size_xxs, marginVertical: 5 } });
