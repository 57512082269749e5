/*
 * Draws a round picture of a given diameter, or a gold disc of the same size with a short text if
 * there is no picture address.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '../../../../ui/theme/palette';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';

interface AvatarProps {
  uri?: string;
  size: number;
  /** Initials or other text that replaces a missing picture. */
  text: string;
}

export function Avatar({ uri, size, text }: AvatarProps) {
  // A radius of half the side makes a circle: size 60 gives 60 by 60 with radius 30, and fallback
  // text of size 24.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (uri) return <VynStoreImage uri={uri} containerStyle={circle} showPlaceholder />;
  return (
    <View style={[styles.ground, circle]}>
      <VynText fontStyle="bold" style={{ fontSize: size * 0.4 }}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.gold },
});
