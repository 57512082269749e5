/*
 * Draws the step that offers to switch on a card control. The texts and logo keys come from the
 * store's `CONTROL_ACTIVATION` entry, and `icons` turns each key into a picture. The component
 * keeps no state of its own: both buttons hand the purchase's id to store actions.
 */
import { StyleSheet, View } from 'react-native';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import type { IconName } from '../../../../ui/icons/Icon';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ChoiceButtons } from './ChoiceButtons';
import { PurchaseLine } from './PurchaseLine';
import { StepFrame } from './StepFrame';

/** Icon for each card control. The icon is red if the control couldn't be switched on. */
const icons: Record<string, { name: IconName; isFailed?: boolean } | undefined> = {
  allowEcom: { name: 'store' },
  allowInternational: { name: 'language' },
  locked: { name: 'lock' },
  allowEcomFailed: { name: 'store', isFailed: true },
  allowInternationalFailed: { name: 'language', isFailed: true },
  lockedFailed: { name: 'lock', isFailed: true },
};

/**
 * Asks the customer to switch on the card control that blocks the purchase. If only the main card holder can do this,
 * the sheet says so.
 */
export function Activation() {
  // Both buttons pass the id from this render instead of reading it at the tap, so the store is
  // told which purchase the customer was looking at.
  const seen = useSwipeToPay((state) => state.transactionData.acsTransactionId);
  // The default for `confirm` applies only to `undefined`. An empty string from the store would
  // stay empty.
  const {
    logos,
    title,
    subTitle,
    confirm = 'Activate',
  } = useSwipeToPay((state) => state.data.CONTROL_ACTIVATION);
  // Changes the label to "Check again", but the button still calls `updateControls`.
  const isFamilys = useSwipeToPay((state) => state.disabledControls.includes('lockedByParent'));
  const { updateControls, authorizeTransaction } = useSwipeToPay.getState();
  // If a text or the list is missing, only the purchase line and the buttons show. An empty
  // `logos` array still counts as present.
  const isComplete = Boolean(logos && title && subTitle);
  return (
    <StepFrame>
      <PurchaseLine />
      {isComplete && (
        <>
          <View style={styles.row}>
            {logos.map((logo) => (
              <ControlCircle key={logo} icon={icons[logo]} />
            ))}
          </View>
          <VynText size="r" fontStyle="bold" accessibilityRole="header">
            {title}
          </VynText>
          <VynText color={THEME.text_body_main} style={styles.text}>
            {subTitle}
          </VynText>
        </>
      )}
      <ChoiceButtons
        confirm={isFamilys ? 'Check again' : confirm}
        onConfirm={() => updateControls(seen)}
        onCancel={() => authorizeTransaction(false, seen)}
      />
    </StepFrame>
  );
}

/**
 * A key that `icons` doesn't know arrives as `undefined` and draws nothing, so the other circles
 * still show.
 */
function ControlCircle({ icon }: { icon: (typeof icons)[string] }) {
  if (!icon) return null;
  // Without `isFailed` this is `undefined`. Spreading that adds no props, so `RoundIcon` keeps its
  // own colours.
  const tone = icon.isFailed && { color: THEME.text_error, backgroundColor: THEME.pl_bg_status_failed };
  return <RoundIcon name={icon.name} size={72} {...tone} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
