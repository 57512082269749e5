import { Image as ExpoImage, type ImageProps } from 'expo-image';

/** Shows an image from a URL. Screen readers skip the image if it has no `accessibilityLabel`. */
export const Image = ({ accessibilityLabel = '', ...props }: ImageProps) => (
  <ExpoImage {...props} accessibilityLabel={accessibilityLabel} />
);
