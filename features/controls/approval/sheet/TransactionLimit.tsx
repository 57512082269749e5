/*
 * Asks for a higher limit when the purchase doesn't fit the current one. Each edit goes through
 * `checkForLimit` into the store's `limit` entry, which hands the text and its error back to the
 * field. Confirming checks the entry once more and passes it on in whole rupees, while cancelling
 * refuses the purchase itself. Both answers carry the id of the purchase that was on screen.
 */
import { StyleSheet, View } from 'react-native';
import { wholeRupeesOf } from '../../../../core/helpers/money';
import {
  checkForLimit,
  leastLimit,
  limitName,
} from '../../../../shared/controls/approval/service/transactionLimit';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { RupeeField } from '../../../../ui/forms/RupeeField';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ChoiceButtons } from './ChoiceButtons';
import { PurchaseLine } from './PurchaseLine';
import { StepFrame } from './StepFrame';

/** Lets the customer increase their own transaction limit if the purchase is above it. */
export function TransactionLimit() {
  const { value, isError, errorMsg } = useSwipeToPay((state) => state.limit);
  const velocity = useSwipeToPay((state) => state.data.TRANSACTION_LIMIT);
  const transaction = useSwipeToPay((state) => state.transactionData);
  // Read once with `getState`, without a subscription, because these are actions and not values to
  // render.
  const { setLimitObj, updateTransactionLimit, authorizeTransaction } = useSwipeToPay.getState();

  // Captured at render, so a press answers the purchase the customer was looking at, even if the
  // store has received another one since.
  const seen = transaction.acsTransactionId;
  const least = leastLimit(transaction, velocity);
  // True if the per transaction limit is too low for the purchase. If the limit for online payments is too low instead,
  // the sheet can't show its amount, because the backend doesn't return it.
  const isInTheWay = velocity.amountLimit && velocity.amountLimit < least;
  // Example: with `amountLimit` 5000 and `least` 3000, typing 6000 shows the extra note and 4000
  // doesn't. A missing or zero `amountLimit` switches off both this note and the one above.
  const risesToo = !isInTheWay && velocity.amountLimit && Number(wholeRupeesOf(value)) > velocity.amountLimit;
  const raise = () => {
    // Checked again here because the customer can press the button without having edited the
    // field. Storing the result makes the error visible, and nothing is sent then.
    const checked = checkForLimit(value, least);
    setLimitObj(checked);
    if (!checked.isError) updateTransactionLimit(wholeRupeesOf(value), seen);
  };

  return (
    <StepFrame>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        {`Increase your ${limitName(velocity)}?`}
      </VynText>
      <PurchaseLine />
      <VynText color={THEME.text_body_main} style={styles.text}>
        {isInTheWay ? `Your current per transaction limit is ${getMoney(velocity.amountLimit, true)}. ` : ''}
        The new limit also applies to later purchases, until you change it.
        {risesToo ? ' This also increases your per transaction limit.' : ''}
      </VynText>
      <View style={styles.entry}>
        <RupeeField
          label="New limit in rupees"
          isWrong={isError}
          value={value}
          onChangeText={(text) => setLimitObj(checkForLimit(text, least))}
        />
        <AnnouncedText size="xxs" color="error" textAlign="left">
          {errorMsg || ' '}
        </AnnouncedText>
      </View>
      <ChoiceButtons
        confirm="Increase limit"
        onConfirm={raise}
        onCancel={() => authorizeTransaction(false, seen)}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 22 },
  entry: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.xs },
});
