/*
 * Shows the Quorvel card as a radio option that stands apart from the ordinary account rows.
 * Whether it's checked depends on the selection passed in, and a press reports the new selection
 * through `changeState`. While the card isn't checked, a pulsing label is mounted, and checking
 * the card removes the label and ends its animation.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { displayInfo } from '../../../platform/displayInfo';
import type { UpiAccount } from '../../../shared/paymentSdk/sdkMessages';
import { getNetworkLogo } from '../../../ui/branding/getNetworkLogo';
import { FULL_SIZE } from '../../../ui/branding/WordMark';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { SelectionProps } from './AccountSelector';

interface QuorvelAccountTileProps extends SelectionProps {
  quorvelAccount: UpiAccount;
}

/**
 * Shows the customer's Quorvel card as an account. While another account is selected, the card has the label
 * "Recommended".
 */
export function QuorvelAccountTile({
  quorvelAccount,
  selectedAccount,
  changeState,
}: QuorvelAccountTileProps) {
  const { bankName, maskedAccountNumber } = quorvelAccount;
  // There is only one such card, so the type alone identifies it and the index stays null.
  const isChecked = selectedAccount.type === 'QUORVEL';
  const choose = () => {
    EventLogger.actionEvent({
      pageName: 'AccountLinking',
      accountType: 'QUORVEL',
      action: 'UPI_Account_Selected',
      bankName,
    });
    // This replaces the whole selection, so a row that was checked before loses its checkmark.
    changeState({ selectedAccount: { type: 'QUORVEL', index: null } });
  };
  // The empty view with the style `room` takes the free width, which keeps the checkbox at the end
  // with or without the label.
  return (
    <Touchable role="radio" state={{ checked: isChecked }} onPress={choose} style={styles.tile}>
      <View style={styles.line}>
        {getNetworkLogo(FULL_SIZE, 'RUPAY', 16, 'white')}
        {!isChecked && <Recommended />}
        <View style={styles.room} />
        <CheckBox isChecked={isChecked} checkType={CHECK_TYPES.CHECK} hasBorder />
      </View>
      <VynText color="white" textAlign="left" numberOfLines={2}>
        {bankName}
      </VynText>
      <VynText size="l" fontStyle="bold" color="white" textAlign="left">
        {maskedAccountNumber}
      </VynText>
    </Touchable>
  );
}

/** Animates the label "Recommended", so that the customer notices it after selecting another account. */
function Recommended() {
  // The function passed to `useState` runs once, so the same animated value survives each render.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // If the customer prefers less motion, the label stays at its normal size.
    if (displayInfo.reducesMotion()) return;
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 700, useNativeDriver: displayInfo.nativeDriver });
    // One round takes 1400 ms: 700 ms from 1 to 1.06 and 700 ms back. It ends at the scale where
    // it starts, so the loop doesn't jump.
    const pulse = Animated.loop(Animated.sequence([to(1.06), to(1)]));
    pulse.start();
    // The loop has no end of its own, so it must be stopped when the label is removed.
    return () => pulse.stop();
  }, [scale]);
  // A transform doesn't change the layout, so the neighbours stay in place while the label grows.
  return (
    <Animated.View style={[styles.badge, { transform: [{ scale }] }]}>
      <VynText size="xxxs" fontStyle="bold">
        Recommended
      </VynText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_black,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.s,
  },
  room: { flex: 1 },
  badge: {
    paddingVertical: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.rewards_yellow,
  },
});
