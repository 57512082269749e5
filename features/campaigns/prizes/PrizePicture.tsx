import type { DimensionValue } from 'react-native';
import { API_URLS } from '../../../core/requests/API_URLS';
import { VynStoreImage } from '../../../ui/VynStoreImage';

interface PrizePictureProps {
  url: string | undefined;
  width: DimensionValue;
  height: DimensionValue;
}

/** Shows the picture of a prize without cropping it. If `url` is undefined, the backend's default picture is shown. */
export const PrizePicture = ({ url, width, height }: PrizePictureProps) => (
  <VynStoreImage
    uri={url ?? API_URLS.defaultLogoImage}
    contentFit="contain"
    containerStyle={{ width, height }}
  />
);
