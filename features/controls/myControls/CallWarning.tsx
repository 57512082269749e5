/*
 * Shows a banner for as long as the call state store says so, and nothing otherwise. The sentence
 * in it names the customer's bank, taken from the session's bank code when the component mounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useCallStateStore } from '../../../shared/launch/guards/useCallStateStore';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

/**
 * A missing bank code and a code without a name both end in the general word, which gives
 * "Remember, banks will never ask for your Card Number, PIN or OTP."
 */
function warningFor(bankCode: string | null): string {
  // The wider type allows a lookup by any string and makes a missing name count as undefined for
  // the compiler.
  const names: Record<string, string | undefined> = PRODUCT_CONSTANTS.bankName;
  const bank = (bankCode && names[bankCode]) || 'banks';
  return `We see you are on a call. Remember, ${bank} will never ask for your Card Number, PIN or OTP.`;
}

/** Warns the customer during a phone call that a bank never asks for a card number, a PIN or an OTP. */
export function CallWarning() {
  // The initializer runs on the first render only, so the text stays the same while the component
  // is mounted, even if the bank code changes meanwhile.
  const [message] = useState(() => warningFor(GLOBAL_DATA.bankCode));
  const isVisible = useCallStateStore((state) => state.isVisible);
  // Stands below both hooks because React needs the same hooks in the same order on each render,
  // whether the banner shows or not.
  if (!isVisible) return null;

  return (
    <View style={styles.banner}>
      <View style={styles.row}>
        <RoundIcon name="call" size={50} color={THEME.text_error} backgroundColor={THEME.bg_white} />
        <View style={styles.texts}>
          <AnnouncedText size="xxs" fontStyle="semiBold" color="error" textAlign="left">
            On a call? Stay alert!
          </AnnouncedText>
          <AnnouncedText size="xxxs" textAlign="left" style={styles.message}>
            {message}
          </AnnouncedText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: DIMENSIONS.SPACING.l,
    backgroundColor: THEME.pl_bg_status_failed,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  message: { lineHeight: 15 },
});
