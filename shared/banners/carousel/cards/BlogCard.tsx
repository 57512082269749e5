/*
 * Shows a blog article as a picture with its title below. A press hands the article's `src` to the
 * parent, which decides how to open it.
 */
import type { ImageSource } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Image } from '../../../../ui/Image';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from '../CardProps';

interface Blog {
  /** Image from the app's bundle, or an image URL. */
  img?: ImageSource | string | number;
  title?: string;
  /** URL of the article, not of the image. */
  src: string;
}

export const BlogCard = ({ data, pressAction }: CardProps<Blog, [src: string]>) => (
  <Touchable onPress={() => pressAction?.(data.src)} style={styles.card}>
    <Image source={data.img} contentFit="cover" style={styles.picture} />
    <VynText fontStyle="medium" textAlign="left" numberOfLines={2} style={styles.title}>
      {data.title}
    </VynText>
  </Touchable>
);

/**
 * The picture takes 70% of the height of 160, about 112, which leaves about 48 for the title. Two
 * lines of 18 need 36, so a larger line height or a third line could be cut off by `overflow:
 * 'hidden'`. That setting is also what clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.6,
    height: 160,
    overflow: 'hidden',
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  picture: { width: '100%', height: '70%', backgroundColor: THEME.bg_blue_tint },
  title: { paddingHorizontal: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.xs, lineHeight: 18 },
});
