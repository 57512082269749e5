/*
 * Pressable preview of one picture or video from a help answer, with its title below. A video is
 * represented by a thumbnail derived from its URL with a play icon on top; a picture is loaded
 * directly. The caller sets the size and decides what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Image } from '../../../ui/Image';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { Media } from './MediaModal';
import { thumbnailOf } from './videos';

interface MediaCardProps extends Media {
  width: number;
  height: number;
  onPress: () => void;
}

/**
 * An item without a title still gets a spoken label, "Video" or "Picture", because the card would
 * otherwise have no text for screen readers.
 */
export const MediaCard = ({ type, url, title, width, height, onPress }: MediaCardProps) => (
  <Touchable
    label={title || (type === 'video' ? 'Video' : 'Picture')}
    onPress={onPress}
    style={[styles.card, { width, height }]}
  >
    <View style={styles.picture}>
      {type === 'video' ? (
        <Image source={thumbnailOf(url)} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <VynStoreImage
          uri={url}
          containerStyle={{ width: '100%', height: '100%' }}
          contentFit="contain"
          showPlaceholder
        />
      )}
      {type === 'video' && (
        <View style={styles.play}>
          <Icon name="play-arrow" size={28} color={THEME.text_white} />
        </View>
      )}
    </View>
    <VynText size="xxs" fontStyle="semiBold" numberOfLines={1} style={styles.title}>
      {title}
    </VynText>
  </Touchable>
);

/**
 * The picture area takes 82% of the card, about 180 of a height of 220, and the title is centered
 * in the rest. The left padding of 4 moves the play icon 2 to the right of the center of its
 * circle, which balances the shape of the triangle. `B3` is appended as the alpha value, about 70%
 * opaque, so `bg_black` must be a six-digit hex color.
 */
const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, overflow: 'hidden' },
  picture: {
    height: '82%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.light_grey,
  },
  play: {
    position: 'absolute',
    width: 56,
    height: 56,
    borderRadius: 28,
    paddingLeft: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${THEME.bg_black}B3`,
  },
  title: { margin: 'auto', paddingHorizontal: DIMENSIONS.SPACING.sm },
});
