/*
 * Draws the two kinds of cards and reports their presses. Both follow the same path: a press first
 * logs an event with the card's title as its type, then hands the URL to `pressAction`, so the
 * parent decides how to open it. The event is logged even if no `pressAction` is passed.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Image } from '../../../../ui/Image';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from '../CardProps';

// Carousel cards with videos and articles about repayment, for customers with an overdue bill.

const logPress = (action: string, title?: string) =>
  EventLogger.actionEvent({ pageName: 'DashboardHome', action, type: title });

/**
 * Only `link` is required, because without it a press would have nothing to pass on.
 */
export interface RepaymentVideo {
  image?: string;
  title?: string;
  link: string;
}

export function VideoCard({ data, pressAction }: CardProps<RepaymentVideo, [link: string]>) {
  const { image, title, link } = data;
  const open = () => {
    logPress('RepaymentVideoClick', title);
    pressAction?.(link);
  };
  // The picture's width of 88.8% stands both here and in `videoPicture`, so the two have to change
  // together.
  return (
    <Touchable onPress={open} style={[styles.card, styles.video]}>
      <VynStoreImage uri={image} width="88.8%" containerStyle={styles.videoPicture} showPlaceholder />
      <View style={styles.videoTitle}>
        <VynText size="xxs" fontStyle="semiBold" numberOfLines={1} adjustsFontSizeToFit>
          {title}
        </VynText>
      </View>
    </Touchable>
  );
}

/**
 * Plays the same part as `RepaymentVideo` under other field names: `img` for `image` and `src` for
 * `link`.
 */
export interface RepaymentArticle {
  img?: string;
  title?: string;
  /** URL of the article, not of the image. */
  src: string;
}

export function RepaymentBlog({ data, pressAction }: CardProps<RepaymentArticle, [src: string]>) {
  const { img, title, src } = data;
  const open = () => {
    logPress('RepaymentBlogClick', title);
    pressAction?.(src);
  };
  // `contain` fits the whole picture without cropping it, so the tint of `articlePicture` can show
  // beside it.
  return (
    <Touchable onPress={open} style={[styles.card, styles.article]}>
      <Image source={img} contentFit="contain" style={styles.articlePicture} />
      <VynText size="xxs" fontStyle="medium" numberOfLines={1} style={styles.articleTitle}>
        {title}
      </VynText>
    </Touchable>
  );
}

/**
 * `card` sets the colour of the border but no width, so each kind of card adds its own. The title
 * of a video gets the height that its picture leaves.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: 12,
    borderColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  video: { width: SCREEN_WIDTH * 0.38, height: 200, paddingTop: '5%', borderWidth: 2 },
  videoPicture: { width: '88.8%', height: '80%', borderRadius: 12 },
  videoTitle: { flex: 1, width: '88.8%', justifyContent: 'center' },
  article: {
    width: SCREEN_WIDTH * 0.6,
    height: 136,
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
  },
  articlePicture: {
    width: '90%',
    height: '80%',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  articleTitle: { paddingHorizontal: DIMENSIONS.SPACING.s },
});
