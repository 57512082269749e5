/*
 * Shows a merchant's logo, or a store icon if there is no URL; without a height the box is square,
 * and the icon takes the shorter side so that it fits.
 */
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { VynStoreImage } from '../../../../ui/VynStoreImage';

interface RenderImageProps {
  logoUrl?: string;
  width: number;
  height?: number;
}

export const RenderImage = ({ logoUrl, width, height = width }: RenderImageProps) =>
  logoUrl ? (
    <VynStoreImage uri={logoUrl} width={width} containerStyle={{ width, height }} />
  ) : (
    <RoundIcon name="store" size={Math.min(width, height)} />
  );
