/*
 * Lays out store images in a strip under a heading. The strip is as wide as the screen, and the
 * pictures are sized as fractions of that width, so they keep their proportions on every phone.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { Block } from '../../../shared/rewards/storeOffer/Block';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

/** Shows images. Each item is an image URL or a record with an `imageUrl`. */
export const Gallery = ({ data = [] }: { data?: readonly unknown[] }) => (
  <Block>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
      Gallery
    </VynText>
    <View style={styles.strip}>
      <Strip
        data={data}
        renderItem={(item) => (
          <VynStoreImage
            uri={stringAt('', item) ?? stringAt('imageUrl', item)}
            containerStyle={styles.picture}
          />
        )}
        contentStyle={styles.pictures}
      />
    </View>
  </Block>
);

/**
 * On a screen 400 wide, a picture is 220 by 148, and the padding of 60 lets the last picture
 * scroll clear of the right edge.
 */
const styles = StyleSheet.create({
  strip: { width: SCREEN_WIDTH },
  pictures: { paddingRight: SCREEN_WIDTH * 0.15 },
  picture: {
    width: SCREEN_WIDTH * 0.55,
    height: SCREEN_WIDTH * 0.37,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
