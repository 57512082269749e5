/*
 * Draws the box with the code of a voucher, and the status decides what is in it. A credited
 * voucher shows its code with a way to copy it, a pending one shows a mask and a note, and a
 * reversed one draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { copySecretly } from '../../../core/helpers/copySecretly';
import { EventLogger } from '../../../core/logging/EventLogger';
import { showToast } from '../../../core/logging/showToast';
import { CodeBox } from '../../../ui/boxes/CodeBox';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type EarnedBenefit, VorEdovStatus } from './EarnedBenefit';

interface VoucherCodeProps extends Pick<EarnedBenefit, 'code' | 'status'> {
  /** Called when the customer presses "Redeem". Undefined if the voucher has no link. */
  onRedeem?: () => void;
}

/**
 * The mask is the same for each voucher, so it doesn't reveal how long the real code is.
 */
const HIDDEN = '************';

export function VoucherCode({ code, status, onRedeem }: VoucherCodeProps) {
  if (status === VorEdovStatus.REVERSED) return null;
  // Stays undefined for each status except `CREDITED`. The mask, the label "Hidden" and the
  // missing press handler all follow from this one value.
  const shown = status === VorEdovStatus.CREDITED ? code : undefined;
  const copy = async () => {
    if (!shown) return;
    // Awaited, so that the toast and the event follow only if the copy succeeded.
    await copySecretly(shown);
    showToast('Copied to Clipboard');
    EventLogger.actionEvent({ action: 'VoucherCode_Copied', pageName: 'BenefitHistoryModal' });
  };
  return (
    <View style={styles.box}>
      <CodeBox
        code={`Code : ${shown ?? HIDDEN}`}
        label={shown ? 'Copy' : 'Hidden'}
        onPress={shown ? copy : undefined}
      />
      {status === VorEdovStatus.CREDITED && onRedeem && (
        <VynButton text="Redeem Now" width="100%" onPress={onRedeem} />
      )}
      {status === VorEdovStatus.PENDING && (
        <VynText size="xxs" color={THEME.text_body_main}>
          Code will be revealed once your transaction gets settled
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_blue_tint,
  },
});
