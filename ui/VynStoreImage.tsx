import { useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from './Image';
import { Icon } from './icons/Icon';
import { Skeleton } from './placeholders/Skeleton';
import { THEME } from './theme/THEME';

interface VynStoreImageProps {
  uri?: string | null;
  /** What it shows, where no text beside it says so. */
  label?: string;
  /** The height follows from the picture's own proportions. */
  width?: DimensionValue;
  /** With a fixed width and height the picture fills the box. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Such a box is filled, or shows the whole picture. */
  contentFit?: 'cover' | 'contain';
  showPlaceholder?: boolean;
}

/** Proportions stay known, so that a row that scrolls back in doesn't jump. */
const proportions = new Map<string, number>();
const UNTIL_KNOWN = 2;

/** A picture from an address. One that doesn't come leaves a quiet tile. */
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
