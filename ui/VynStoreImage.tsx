import { useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from './Image';
import { Icon } from './icons/Icon';
import { Skeleton } from './placeholders/Skeleton';
import { THEME } from './theme/THEME';

interface VynStoreImageProps {
  uri?: string | null;
  /** Accessibility label. Only needed if no text beside the image describes the image. */
  label?: string;
  /** Width of the image. The height follows from the image's aspect ratio. */
  width?: DimensionValue;
  /** Style of the container. If it has a fixed width and height, the image is fitted into the container. */
  containerStyle?: StyleProp<ViewStyle>;
  /** How the image fits into a box of fixed size: "cover" fills the box, "contain" shows the whole image. */
  contentFit?: 'cover' | 'contain';
  showPlaceholder?: boolean;
}

/** Aspect ratios of loaded images by URL. With these values, rows keep their height when the customer scrolls back. */
const proportions = new Map<string, number>();
const UNTIL_KNOWN = 2;

/** Shows an image from a URL, or a plain tile if the image can't be loaded. */
export function VynStoreImage({
  uri,
  label,
  width = '100%',
  containerStyle,
  contentFit = 'cover',
  showPlaceholder,
}: VynStoreImageProps) {
  const address = uri?.trim() ?? '';
  const [ended, setEnded] = useState<{ address: string; failed: boolean }>();
  const isLoading = address !== '' && ended?.address !== address;
  const failed = address === '' || (!isLoading && ended?.failed);

  const box = StyleSheet.flatten(containerStyle);
  const isFixed = box?.width !== undefined && box?.height !== undefined;
  const size = isFixed
    ? styles.fill
    : {
        width: box?.width === undefined ? '100%' : width,
        aspectRatio: proportions.get(address) ?? UNTIL_KNOWN,
      };

  return (
    <View style={[{ width }, styles.box, containerStyle]}>
      {failed ? (
        <View style={[size, styles.failed]}>
          <Icon name="photo-library" color={THEME.text_gray} />
        </View>
      ) : (
        <Image
          source={address}
          accessibilityLabel={label}
          contentFit={isFixed ? contentFit : 'fill'}
          style={size}
          onLoad={({ source }) => {
            if (source.height > 0) proportions.set(address, source.width / source.height);
            setEnded({ address, failed: false });
          }}
          onError={() => setEnded({ address, failed: true })}
        />
      )}
      {isLoading && showPlaceholder ? <Skeleton style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  failed: { alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.light_grey },
});
