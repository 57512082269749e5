/*
 * Shows the picture of a place, with an address derived from the place's id.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { settings } from '../../../core/settings';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import type { Place } from '../trip/Place';

interface DestinationPictureProps {
  of: Place;
  /** Must contain the width and the height of the picture. */
  style: StyleProp<ViewStyle>;
}

/**
 * Encoding keeps the id within one path segment: an id such as a/b becomes a%2Fb instead of adding
 * a folder.
 */
export const DestinationPicture = ({ of, style }: DestinationPictureProps) => (
  <VynStoreImage
    uri={`${settings.assetUrl}/assets/icons/images/${encodeURIComponent(of.id)}_new3.jpg`}
    containerStyle={style}
    showPlaceholder
  />
);
