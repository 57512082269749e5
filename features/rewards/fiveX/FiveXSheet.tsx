/*
 * Lays out a bottom sheet in a fixed order: logo, month, title, the caller's content and a closing
 * text, with a button in the footer of the scroll area. It keeps no state: the caller owns the
 * visibility and must react to `close`. The month is today's month in India, not a value from the
 * caller, so it doesn't depend on the time zone of the phone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import { FiveXLogo } from '../../../shared/campaigns/fiveX/FiveXLogo';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FiveXSheetProps {
  isVisible: boolean;
  /**
   * Called by the drawer and by the button alike, so the button can't do anything but close the
   * sheet.
   */
  close: () => void;
  /**
   * Serves as the visible heading and as the label of the drawer.
   */
  title: string;
  text: string;
  button: string;
  /**
   * Drawn between the title and `text`.
   */
  children: ReactNode;
}

/** Shared layout of the bottom sheets about 5X reward points. */
export const FiveXSheet = ({ isVisible, close, title, text, button, children }: FiveXSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label={title}>
    <DrawerMarker />
    <SheetScroll footer={<VynButton text={button} onPress={close} />}>
      <View style={styles.content}>
        <FiveXLogo size={64} />
        <View style={styles.month}>
          <VynText size="xxs" fontStyle="semiBold" color="primary">
            {formatDate(dayInIndia(), 'MMMM YYYY')}
          </VynText>
        </View>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        {children}
        <VynText color={THEME.text_body_main}>{text}</VynText>
      </View>
    </SheetScroll>
  </Drawer>
);

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  month: {
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
    backgroundColor: THEME.bg_blue_tint,
  },
});
