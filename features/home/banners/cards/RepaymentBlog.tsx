/*
 * Shows an article's picture above its title and hands the article's address to pressAction when
 * pressed. Opening the page is the caller's part, since the card itself only logs the press.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from './CardProps';

/**
 * The picture and the title may be missing, but src may not, as a press needs it.
 */
export interface RepaymentArticle {
  img?: string;
  title?: string;
  /** The page to open. */
  src: string;
}

export function RepaymentBlog({ data, pressAction }: CardProps<RepaymentArticle, [src: string]>) {
  const { img, title, src } = data;
  // The log gets the title and pressAction the address. The event goes out even if no pressAction
  // was given.
  const open = () => {
    EventLogger.actionEvent({ pageName: 'DashboardHome', action: 'RepaymentBlogClick', type: title });
    pressAction?.(src);
  };
  return (
    <Touchable onPress={open} style={styles.card}>
      <Image source={img} contentFit="contain" style={styles.picture} />
      <VynText size="xxs" fontStyle="medium" numberOfLines={1} style={styles.title}>
        {title}
      </VynText>
    </Touchable>
  );
}

/**
 * The picture takes 80% of the height of 136, about 109. It is fitted in whole, and the tinted
 * background fills what its proportions leave free.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.6,
    height: 136,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  picture: {
    width: '90%',
    height: '80%',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  title: { paddingHorizontal: DIMENSIONS.SPACING.s },
});
