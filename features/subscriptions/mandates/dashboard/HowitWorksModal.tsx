/*
 * Shows a list of explanations as numbered steps in a drawer, below a header with a close button.
 * The parent owns the visibility and supplies the texts. The header stands outside the scrolling
 * part, so the close button stays in reach however long the list is.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface HowitWorksModalProps {
  /**
   * Each text is also the React key of its row, so the texts must differ from each other. The
   * numbers come from the position: the text at index 0 is shown as "1.".
   */
  data: readonly string[];
  howitWorksVisible: boolean;
  /**
   * It is called only with false here, so a parent may pass a function that ignores the argument
   * and just closes the sheet.
   */
  setShowHowitWorks: (isVisible: boolean) => void;
}

export function HowitWorksModal({ data, howitWorksVisible, setShowHowitWorks }: HowitWorksModalProps) {
  // The drawer and the close button share this function, so both ways out behave the same.
  const close = () => setShowHowitWorks(false);
  return (
    <Drawer isVisible={howitWorksVisible} closeModal={close} propagateSwipe label="How it works">
      <DrawerMarker />
      <View style={styles.header}>
        <Icon name="help-outline" color={THEME.waitlist_blue} />
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
          How it works
        </VynText>
        <Touchable label="Close" hitSlop={10} onPress={close}>
          <Icon name="close" />
        </Touchable>
      </View>
      <SheetScroll>
        {data.map((text, index) => (
          <View key={text} style={styles.step}>
            <VynText fontStyle="bold">{`${index + 1}.`}</VynText>
            <VynText textAlign="left" style={styles.text}>
              {text}
            </VynText>
          </View>
        ))}
      </SheetScroll>
    </Drawer>
  );
}

/**
 * Taking the remaining width makes a long text wrap beside its number instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  header: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  title: { flex: 1 },
  step: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.s,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
  text: { flex: 1, lineHeight: 21 },
});
