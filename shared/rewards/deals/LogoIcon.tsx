/*
 * Draws a store's image in a square box with rounded corners.
 */
import { VynStoreImage } from '../../../ui/VynStoreImage';

export const LogoIcon = ({ size, url }: { size: number; url?: string }) => (
  <VynStoreImage uri={url} width={size} containerStyle={{ width: size, height: size, borderRadius: 20 }} />
);
