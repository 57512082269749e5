/*
 * Shows the registered email ID in a tinted box, or just a button for changing it if there is no
 * address to show.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface RegisteredEmailProps {
  /** Masked email ID. Null if the customer has no registered email ID. */
  email: string | null;
  /**
   * If undefined, neither layout offers a change, and without an email ID the component then
   * renders nothing.
   */
  onChange?: () => void;
}

export function RegisteredEmail({ email, onChange }: RegisteredEmailProps) {
  // An empty string is treated like null, so the box never appears without an address in it.
  if (!email) {
    return onChange ? (
      <UnderlineButton text="Change email ID" fontStyle="semiBold" onPress={onChange} />
    ) : null;
  }
  return (
    <View style={styles.box}>
      <Icon name="email" size={22} color={THEME.waitlist_blue} />
      <View style={styles.texts}>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          Your registered email
        </VynText>
        <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={2}>
          {email}
        </VynText>
      </View>
      {onChange && <UnderlineButton text="Change" fontStyle="semiBold" onPress={onChange} />}
    </View>
  );
}

/**
 * `texts` takes the width left over by the icon and the button, so a long address wraps within its
 * two lines.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
