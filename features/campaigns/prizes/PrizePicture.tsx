import type { DimensionValue } from 'react-native';
import { API_URLS } from '../../../core/requests/API_URLS';
import { VynStoreImage } from '../../../ui/VynStoreImage';

interface PrizePictureProps {
  url: string | undefined;
  width: DimensionValue;
  height: DimensionValue;
}

/** The picture of a prize, whole; the backend's own for one that has none. */
export const PrizePicture = ({ url, width, height }: PrizePictureProps) => (
  <VynStoreImage
    uri={url ?? API_URLS.defaultLogoImage}
    contentFit="contain"
    containerStyle={{ width, height }}
  />
);
