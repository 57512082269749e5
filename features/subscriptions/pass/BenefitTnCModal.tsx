/*
 * Lists the terms and conditions of a benefit in a drawer with an Ok button. The caller owns the
 * visibility and passes the texts, so this component keeps no state and only reports that it wants
 * to close.
 */
import { StyleSheet, View } from 'react-native';
import { BulletList } from '../../../ui/BulletList';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BenefitTnCModalProps {
  data: readonly string[];
  showTnC: boolean;
  setShowTnC: (isVisible: boolean) => void;
}

export function BenefitTnCModal({ data, showTnC, setShowTnC }: BenefitTnCModalProps) {
  // Shared by the drawer's own dismissal and the Ok button, so both leave the caller's state the
  // same.
  const close = () => setShowTnC(false);
  return (
    <Drawer isVisible={showTnC} closeModal={close} propagateSwipe label="Terms & Conditions">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name="receipt" size={72} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {'Terms & Conditions'}
        </VynText>
        <SheetScroll footer={<VynButton text="Ok" onPress={close} />}>
          <View style={styles.terms}>
            <BulletList texts={data} size="xxs" />
          </View>
        </SheetScroll>
      </View>
    </Drawer>
  );
}

/**
 * The width is set on `terms`, inside the scroll area, because `content` centres its children and
 * sets no width itself.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r },
  terms: { width: DIMENSIONS.CONTAINER_WIDTH, paddingBottom: DIMENSIONS.SPACING.r },
});
