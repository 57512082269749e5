/*
 * Draws the logo in a circle, because the radius is half of `size`: 20 for 40.
 */
import { VynStoreImage } from '../../ui/VynStoreImage';

export const OperatorLogo = ({ operatorLogoUri, size = 40 }: { operatorLogoUri?: string; size?: number }) => (
  <VynStoreImage
    uri={operatorLogoUri}
    width={size}
    containerStyle={{ width: size, height: size, borderRadius: size / 2, alignSelf: 'center' }}
  />
);
