/*
 * Lays pictures side by side in an `EndlessRow`, each in a box of fixed size, with the index in
 * the key so that an address may occur twice.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { EndlessRow } from '../jackpot/EndlessRow';

export const ImageCarousel = ({ displayImages = [] }: { displayImages?: readonly string[] }) => (
  <EndlessRow msPerPixel={20}>
    {displayImages.map((uri, index) => (
      <View key={`${index + 1} ${uri}`} style={styles.place}>
        <VynStoreImage uri={uri} contentFit="contain" containerStyle={styles.picture} />
      </View>
    ))}
  </EndlessRow>
);

/**
 * Picture and margin together take 0.46 + 0.04 = 0.5 of the screen width.
 */
const WIDTH = SCREEN_WIDTH * 0.46;
const styles = StyleSheet.create({
  place: { marginRight: SCREEN_WIDTH * 0.04 },
  picture: { width: WIDTH, height: WIDTH / 2, borderRadius: DIMENSIONS.SPACING.m },
});
