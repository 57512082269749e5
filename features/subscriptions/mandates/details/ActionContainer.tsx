/*
 * Draws two buttons side by side that do nothing but call the handlers from the props, so the
 * sheets and the requests stay with the parent. Both buttons come from the same `Action`
 * component, and the one for the limit also shows the current limit as a note.
 */
import { StyleSheet, View } from 'react-native';
import { changeToIndianCommaCurrency } from '../../../../core/helpers/money';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { IconName } from '../../../../ui/icons/Icon';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface ActionContainerProps {
  showDeactivateModal: () => void;
  showSetLimitModal: () => void;
  /** Current limit per debit, in rupees. 0 means no limit. */
  maxAmount?: number;
}

/** Shows the buttons to set a limit for an active subscription and to deactivate it. */
export const ActionContainer = ({
  showDeactivateModal,
  showSetLimitModal,
  maxAmount,
}: ActionContainerProps) => (
  <View style={styles.row}>
    <Action icon="cancel" text="Deactivate Subscription" onPress={showDeactivateModal} />
    <Action
      icon="tune"
      text="Set Limit"
      note={maxAmount ? `₹ ${changeToIndianCommaCurrency(maxAmount)}` : undefined}
      onPress={showSetLimitModal}
    />
  </View>
);

interface ActionProps {
  icon: IconName;
  text: string;
  /**
   * Extra line below the text. A limit of 0 is falsy and arrives here as undefined, so "no limit"
   * doesn't appear as an amount of ₹ 0.
   */
  note?: string;
  onPress: () => void;
}

/**
 * Both actions have `flex: 1`, so they share the width of the row equally, whatever the length of
 * their texts. Without a note, the third line is left out.
 */
const Action = ({ icon, text, note, onPress }: ActionProps) => (
  <Touchable onPress={onPress} style={styles.action}>
    <RoundIcon name={icon} size={52} backgroundColor={THEME.bg_white} />
    <VynText size="xxs" fontStyle="semiBold">
      {text}
    </VynText>
    {note && (
      <VynText size="xxs" fontStyle="bold" color={THEME.text_status_good}>
        {note}
      </VynText>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', width: DIMENSIONS.CONTAINER_WIDTH },
  action: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.s },
});
