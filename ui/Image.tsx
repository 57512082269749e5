import { Image as ExpoImage, type ImageProps } from 'expo-image';

/** A picture from an address. Without a label it only decorates, and screen readers pass it by. */
export const Image = ({ accessibilityLabel = '', ...props }: ImageProps) => (
  <ExpoImage {...props} accessibilityLabel={accessibilityLabel} />
);
