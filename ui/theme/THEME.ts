import type { ViewStyle } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { colours } from './colours';
import { palette } from './palette';

const { width, height } = displayInfo.windowSize();
/**
 * Width of the app in points, measured once at the start:
 *
 * - In a window below 480 points, the width of the window. This is a phone that is held upright, or a split screen.
 * - In a window below 600 points, also the width of the window if the window is at least 1.5 times as high as wide,
 *   because this is a phone that is held upright.
 * - Otherwise, 360 points. The app is then a column, which still fits after the customer turns the phone upright or
 *   closes a foldable phone.
 */
export const SCREEN_WIDTH = width < 480 || (width < 600 && width * 1.5 <= height) ? width : 360;
export const SCREEN_HEIGHT = height;
/**
 * True on phones with a small screen height. Pages hide or shrink pictures there, so that the important content is
 * visible.
 */
export const IS_SMALL_PHONE = height < 660;

const SPACING = { xxs: 2, xs: 4, s: 8, sm: 12, r: 16, m: 20, l: 24, xl: 32, xxl: 40, xxxl: 48 };

const SPACING_PERCENT = {
  xxxs: '0.5%',
  xxs: '1%',
  xss: '1.5%',
  xs: '2%',
  s: '3%',
  sm: '4%',
  r: '5%',
  m: '6%',
  l: '8%',
} as const;

const BORDER_RADIUS = {
  BORDER_RADIUS_0_5: 8,
  BORDER_RADIUS_1: 12,
  BORDER_RADIUS_1_5: 12,
  BORDER_RADIUS_2: 16,
  BORDER_RADIUS_3: 20,
  BORDER_RADIUS_4: 28,
};

const CONTAINER_WIDTH = SCREEN_WIDTH * 0.85;
/** Space between the content of a page and each side of the screen. */
export const PAGE_MARGIN = (SCREEN_WIDTH - CONTAINER_WIDTH) / 2;

export const DIMENSIONS = {
  SCREEN_WIDTH,
  SCREEN_HEIGHT,
  CONTAINER_WIDTH,
  SPACING,
  SPACING_PERCENT,
  BORDER_RADIUS,
  BORDER_RADIUS_1: BORDER_RADIUS.BORDER_RADIUS_1,
  BORDER_RADIUS_2: BORDER_RADIUS.BORDER_RADIUS_2,
  BORDER_RADIUS_3: BORDER_RADIUS.BORDER_RADIUS_3,
  WIDTHS: { CONTAINER_WIDTH, IMAGE_WIDTH: SCREEN_WIDTH * 0.7 },
};

const shadowOf = (height: number, blur: number, opacity: number): ViewStyle => ({
  boxShadow: `0px ${height}px ${blur}px rgba(15, 27, 51, ${opacity})`,
});

export const SHADOW = {
  level_1: shadowOf(1, 8, 0.05),
  level_2: shadowOf(6, 20, 0.1),
  level_3: shadowOf(12, 32, 0.14),
};

export const THEME = {
  ...colours,

  text_font_family: 'Manrope-Regular',
  text_font_family_medium: 'Manrope-Medium',
  text_font_family_semibold: 'Manrope-SemiBold',
  text_font_family_bold: 'Manrope-Bold',
  text_mont_font_family_bold: 'Manrope-ExtraBold',

  font_size_smallest: 10,
  text_size_xxxs: 11,
  text_size_xxs: 12,
  text_size_xs: 14,
  text_size_s: 15,
  text_size_m: 16,
  text_size_regular: 18,
  text_size_l: 20,
  text_size_xl: 24,
  text_size_xxl: 28,
  text_size_xxxl: 32,
  text_size_22: 22,
  text_size_36: 36,
  FONT_XXXS: 11,
  text_size_x: 17,

  width: SCREEN_WIDTH,
  SPACING,
  SPACING_PERCENT,
  shadow: SHADOW.level_1,
};

export const PANEL_STYLE = {
  borderRadius: BORDER_RADIUS.BORDER_RADIUS_3,
  backgroundColor: palette.white,
  ...SHADOW.level_1,
} satisfies ViewStyle;

/** Styles for sheets that use `ModalLayer` directly instead of `Drawer`. */
export const MODAL = {
  modalBody: { margin: 0, justifyContent: 'flex-end' },
  infoContainer: {
    width: SCREEN_WIDTH,
    alignItems: 'center',
    backgroundColor: palette.white,
    borderTopLeftRadius: BORDER_RADIUS.BORDER_RADIUS_3,
    borderTopRightRadius: BORDER_RADIUS.BORDER_RADIUS_3,
    paddingTop: SPACING.sm,
    paddingBottom: SPACING.l,
  },
} satisfies Record<string, ViewStyle>;
