/*
 * Lists the SIM cards in a drawer and hands the tapped one to the parent. It keeps no selection: a
 * tap is final and calls `onSelect` at once, while closing the drawer calls `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import type { SimCard } from '../../../platform/sms';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface SelectSimModalProps {
  isVisible: boolean;
  /**
   * Number without the country code, because the text below adds +91.
   */
  mobile: string;
  sims: readonly SimCard[];
  /**
   * Gets the whole card, of which `SimBinding` uses the `subscriptionId` to send the SMS.
   * `onClose` isn't called after a choice, so the parent must hide the drawer.
   */
  onSelect: (sim: SimCard) => void;
  onClose: () => void;
}

/** Asks which SIM card belongs to the mobile number, because the app can't find out. */
export function SelectSimModal({ isVisible, mobile, sims, onSelect, onClose }: SelectSimModalProps) {
  return (
    <Drawer isVisible={isVisible} closeModal={onClose} label="Choose your SIM">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="l" fontStyle="semiBold" textAlign="left" accessibilityRole="header">
          Choose your SIM
        </VynText>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.subtitle}>
          Choose the SIM card with the number +91 {mobile}
        </VynText>
        {sims.map((sim, slot) => {
          // `slot` is the position in the list, starting at 0, so an unnamed first card is called
          // "SIM 1" and the second "SIM 2". The default only replaces undefined; an empty name
          // would stay empty.
          const { subscriptionId, displayName = `SIM ${slot + 1}`, carrierName } = sim;
          return (
            <Touchable key={subscriptionId} onPress={() => onSelect(sim)} style={styles.sim}>
              <Icon name="sim-card" color={THEME.waitlist_blue} />
              <View style={styles.texts}>
                <VynText size="m" fontStyle="semiBold" textAlign="left" numberOfLines={1}>
                  {displayName}
                </VynText>
                {carrierName ? (
                  <VynText color={THEME.text_body_main} textAlign="left" numberOfLines={1}>
                    {carrierName}
                  </VynText>
                ) : null}
              </View>
              <Icon name="chevron-right" size={20} color={THEME.text_gray} />
            </Touchable>
          );
        })}
      </View>
    </Drawer>
  );
}

/**
 * `minHeight` gives cards without a carrier name the same height as those with two lines of text,
 * unless large fonts need more.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH },
  subtitle: { marginTop: DIMENSIONS.SPACING.xs, marginBottom: DIMENSIONS.SPACING.s },
  sim: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_2,
    borderWidth: 1,
    borderColor: THEME.borderColor,
  },
  texts: { flex: 1, marginHorizontal: DIMENSIONS.SPACING.r },
});
