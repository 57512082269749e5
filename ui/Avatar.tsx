import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from './Image';
import { Icon } from './icons/Icon';
import { THEME } from './theme/THEME';
import { VynText } from './VynText';

interface AvatarProps {
  img?: string;
  /** Initials of the person, shown if `img` is missing. */
  placeholder?: string;
  width: number;
  height: number;
  roundedImage?: boolean;
  roundedPlaceholder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows a person's photo, initials or a default icon. Screen readers skip the avatar, because the text beside it names
 * the person.
 */
export function Avatar({
  img,
  placeholder = '',
  width,
  height,
  roundedImage = true,
  roundedPlaceholder = true,
  style,
}: AvatarProps) {
  const isRounded = img ? roundedImage : roundedPlaceholder;
  return (
    <View
      aria-hidden
      style={[styles.box, { width, height }, isRounded && { borderRadius: (width + height) / 2 }, style]}
    >
      {img && <Image source={img} contentFit="cover" style={StyleSheet.absoluteFill} />}
      {!img && placeholder !== '' && (
        <VynText
          fontStyle="bold"
          color="primary"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.01}
          style={{ fontSize: Math.round(width) / 2.5, textTransform: 'uppercase' }}
        >
          {placeholder}
        </VynText>
      )}
      {!img && placeholder === '' && <Icon name="person" size={width / 2} color={THEME.waitlist_blue} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: THEME.bg_blue_tint,
  },
});
