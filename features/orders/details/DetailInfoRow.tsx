/*
 * Draws one label and value from an order's details, which the customer can press to copy the
 * value if the caller enables copying.
 */
import { StyleSheet } from 'react-native';
import { copyUtil } from '../../../core/helpers/copyUtil';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DetailInfoRowProps {
  leftText: string;
  /** The row is hidden if `rightText` is undefined. */
  rightText: string | undefined;
  copyEnabled?: boolean;
}

export function DetailInfoRow({ leftText, rightText, copyEnabled = false }: DetailInfoRowProps) {
  // The check is for falsiness, so an empty string hides the row as well as undefined. Callers can
  // therefore pass optional order fields directly.
  if (!rightText) return null;
  const copy = () => {
    // The page name is fixed, whichever page shows the row. The event names only the action and
    // the page, not the copied value.
    EventLogger.actionEvent({ action: 'Clipboard_Copy', pageName: 'TransactionDetailRechargePrePaid' });
    copyUtil({ str: rightText, copyMsg: 'Copied to Clipboard' });
  };
  // Label, role and `disabled` change together. Without copying, the row is disabled and has the
  // role `none`, so it isn't presented as a button.
  return (
    <Touchable
      label={copyEnabled ? `Copy ${leftText} ${rightText}` : undefined}
      role={copyEnabled ? 'button' : 'none'}
      disabled={!copyEnabled}
      onPress={copy}
      style={styles.row}
    >
      <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
        {leftText}
      </VynText>
      <VynText size="xxs" fontStyle="semiBold" textAlign="right" numberOfLines={1} style={styles.value}>
        {rightText}
      </VynText>
      {copyEnabled && <Icon name="content-copy" size={16} color={THEME.bg_button} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s, minHeight: 36 },
  value: { flex: 1 },
});
