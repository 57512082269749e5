import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { useSwipeToPay } from '../store/useSwipeToPay';
import { ChoiceButtons } from './ChoiceButtons';
import { PurchaseLine } from './PurchaseLine';
import { StepFrame } from './StepFrame';

/** A failed control is drawn in red. */
const icons: Record<string, { name: IconName; isFailed?: boolean } | undefined> = {
  allowEcom: { name: 'store' },
  allowInternational: { name: 'language' },
  locked: { name: 'lock' },
  allowEcomFailed: { name: 'store', isFailed: true },
  allowInternationalFailed: { name: 'language', isFailed: true },
  lockedFailed: { name: 'lock', isFailed: true },
};

/** Asks to switch on what blocks the purchase. */
export function Activation() {
  const seen = useSwipeToPay((state) => state.transactionData.acsTransactionId);
  const { logos, title, subTitle } = useSwipeToPay((state) => state.data.CONTROL_ACTIVATION);
  const { updateControls, authorizeTransaction } = useSwipeToPay.getState();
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
        confirm="Activate"
        onConfirm={() => updateControls(seen)}
        onCancel={() => authorizeTransaction(false, seen)}
      />
    </StepFrame>
  );
}

function ControlCircle({ icon }: { icon: (typeof icons)[string] }) {
  const [color, backgroundColor] = icon?.isFailed
    ? [THEME.text_error, THEME.pl_bg_status_failed]
    : [THEME.waitlist_blue, THEME.bg_blue_tint];
  return (
    <View style={[styles.circle, { backgroundColor }]}>
      {icon && <Icon name={icon.name} size={32} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
  circle: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  text: { lineHeight: 22 },
});
