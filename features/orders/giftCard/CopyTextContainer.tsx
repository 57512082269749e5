import { StyleSheet, View } from 'react-native';
import { toast } from '../../../platform/toast';
import { CodeBox } from '../../../ui/boxes/CodeBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { copySecret, type Secret } from './copySecret';

interface CopyTextContainerProps {
  title: string;
  secret: Secret;
  /** Code or PIN of the gift card. Nothing is shown if `code` is undefined. */
  code: string | undefined;
}

/**
 * Shows the code or the PIN of a gift card. Pressing it copies the text. The text is removed from the clipboard after
 * one minute.
 */
export function CopyTextContainer({ title, secret, code }: CopyTextContainerProps) {
  if (!code) return null;
  const copy = () => copySecret(secret, code).catch(() => toast.show('Please try after some time!', 'long'));
  return (
    <View style={styles.column}>
      <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
        {title}
      </VynText>
      <CodeBox code={code} label="Copy" onPress={copy} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.xs } });
