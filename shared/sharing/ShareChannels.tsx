/*
 * Shows the sharing buttons and reports the pressed one to `onShare` as a channel name; the
 * sharing itself is left to the parent. `useHasWhatsApp` is a hook inside the JSX. It has to stay
 * the left operand of `&&`, because there it runs on each render, as React requires. Behind a
 * condition, it could be skipped.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { Icon } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { useHasWhatsApp } from './useHasWhatsApp';

/**
 * Buttons to share something by WhatsApp or with another app. The WhatsApp button is hidden if WhatsApp isn't
 * installed.
 */
export const ShareChannels = ({ onShare }: { onShare: (channel: 'whatsapp' | 'share') => void }) => (
  <View style={styles.row}>
    {useHasWhatsApp() && (
      <VynButton
        text="WhatsApp"
        width={VynButtonWidthSize.SMALL}
        color={THEME.state_success}
        prepend={<Icon name="call" size={18} color={THEME.text_white} />}
        onPress={() => onShare('whatsapp')}
      />
    )}
    <VynButton
      text="Share"
      width={VynButtonWidthSize.SMALL}
      prepend={<Icon name="share" size={18} color={THEME.text_white} />}
      onPress={() => onShare('share')}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: DIMENSIONS.SPACING.sm },
});
