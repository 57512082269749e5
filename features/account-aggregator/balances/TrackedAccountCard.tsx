/*
 * Draws one account in the list of balances as a pressable card with the bank's logo, name, masked
 * account number and balance. It keeps no state: the list passes in the account and decides what a
 * press does.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BankPicture } from '../banks/BankPicture';
import type { TrackedAccount } from './trackedAccounts';

export const TrackedAccountCard = ({
  account: { bankName, maskedAccNumber, balance, lastUpdatedAt, logo },
  onPress,
}: {
  /**
   * A missing `balance` is shown as "₹ –", so that an unknown amount can't be mistaken for 0.
   */
  account: TrackedAccount;
  /**
   * The whole card is the touch target, not just the arrow.
   */
  onPress: () => void;
}) => (
  <Touchable onPress={onPress} style={styles.card}>
    <BankPicture logo={logo} size={44} />
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
        {bankName}
      </VynText>
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
        {maskedAccNumber}
      </VynText>
      <MoneyComp amount={balance ?? '₹ –'} size="r" />
      {lastUpdatedAt !== '' && (
        <VynText size="xxxs" textAlign="left" color="inactive">
          {`Last updated on ${lastUpdatedAt}`}
        </VynText>
      )}
    </View>
    <Icon name="chevron-right" size={20} color={THEME.text_gray} />
  </Touchable>
);

/**
 * `texts` takes the width left between logo and arrow, so a long bank name is cut off instead of
 * pushing the arrow out.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: 2 },
});
