/*
 * Asks a yes-or-no question about a gift card and sends the answer to the backend through
 * `redeemProduct`. Both buttons lead to `onConfirm`, which runs as a task, so that `isBusy` can
 * replace the buttons with a spinner while the request is under way. The card disappears only
 * after the request has succeeded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import type { Order } from '../../../shared/orders/Order';
import { StoreCard } from '../../../shared/store/StoreCard';
import { Button } from '../../../ui/buttons/Button';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { redeemProduct } from './redeemProduct';

interface RedeemContainerProps {
  productDetails: Order;
  /** Called when the customer confirms that they have redeemed the gift card. */
  onRedeemComplete?: () => void;
}

/** Asks whether the customer has redeemed the gift card. Hidden after the customer has answered. */
export function RedeemContainer({ productDetails, onRedeemComplete }: RedeemContainerProps) {
  const { voucher, subOrderId } = productDetails;
  const [isAnswered, setIsAnswered] = useState(false);
  const { isBusy, run } = useTask();
  // The comparison with `false` is strict: an order whose `isRedeemed` is undefined shows no
  // question. This return must stay below the hooks, because React needs the same hooks in each
  // render.
  if (isAnswered || voucher?.isRedeemed !== false || !subOrderId) return null;

  const onConfirm = (flag: boolean) =>
    run(async () => {
      try {
        await redeemProduct({ subOrderId, service: 'STORE', flag });
        // Reached only if the request succeeded. After a failure the question stays, and the
        // customer can answer again. "No" also hides the question, but doesn't call
        // `onRedeemComplete`.
        setIsAnswered(true);
        if (flag) onRedeemComplete?.();
      } catch (error) {
        if (!isSessionExpired(error)) toast.show('Something went wrong!', 'long');
      }
    });
  return (
    <StoreCard>
      <VynText fontStyle="bold">Have you redeemed your gift card?</VynText>
      <View style={styles.row}>
        {isBusy ? (
          <Spinner color={THEME.waitlist_blue} />
        ) : (
          <>
            <ConfirmButton text="Yes" color={THEME.state_active} onPress={() => onConfirm(true)} />
            <ConfirmButton text="No" color={THEME.state_failed} onPress={() => onConfirm(false)} />
          </>
        )}
      </View>
    </StoreCard>
  );
}

interface ConfirmButtonProps {
  text: string;
  color: string;
  onPress: () => void;
}

const ConfirmButton = ({ text, color, onPress }: ConfirmButtonProps) => (
  <Button text={text} color={color} width={85} height={36} font="semiBold" shadow={false} onPress={onPress} />
);

/**
 * The row is as high as the buttons, so the card keeps its height when the spinner takes their
 * place.
 */
const styles = StyleSheet.create({
  row: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
});
