/*
 * Renders a value with its label below it and, on request, a button that copies the value. The
 * toast is the only feedback after a tap, and the component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { showToast } from '../../core/logging/showToast';
import { clipboard } from '../../platform/clipboard';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface DetailProps {
  label: string;
  /** Value above the label. Nothing is rendered without a value. */
  value?: string;
  canCopy?: boolean;
}

/** Shows a value above its label, for example an account number. */
export function Detail({ label, value, canCopy = false }: DetailProps) {
  // An empty string counts as no value too, so neither the label nor the copy button appears
  // alone.
  if (!value) return null;
  // The toast waits until the clipboard has accepted the value. If copying fails, the empty second
  // handler ends the promise quietly, without a toast or an unhandled rejection.
  const copy = () =>
    clipboard.copy(value).then(
      () => showToast('Copied to Clipboard'),
      () => {},
    );
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <VynText fontStyle="semiBold" textAlign="left">
          {value}
        </VynText>
        <VynText size="xxxs" color={THEME.text_gray} textAlign="left">
          {label}
        </VynText>
      </View>
      {canCopy && (
        <Touchable label={`Copy ${label}`} onPress={copy} hitSlop={10}>
          <Icon name="content-copy" size={20} color={THEME.waitlist_blue} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1 },
});
