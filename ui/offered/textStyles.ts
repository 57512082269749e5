import type { TextStyle } from 'react-native';
import { THEME } from '../theme/THEME';

/** Text styles for texts that don't use `VynText`. */
export const textStyles = {
  titleText: {
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_l,
    color: THEME.text_black,
    textAlign: 'center',
  },
  subTitleText: {
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_xs,
    color: THEME.text_body_main,
    textAlign: 'center',
  },
  extraSmallTitleText: {
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_xs,
    color: THEME.text_black,
    textAlign: 'center',
  },
} satisfies Record<string, TextStyle>;
