import { memo, useState } from 'react';
import { Image } from '../../../ui/Image';
import type { SlotSymbol } from './reels';
import { elements, symbolPictures } from './symbols';

interface SlotPictureProps {
  symbol: SlotSymbol;
  size: number;
}

/**
 * Shows a picture on a reel of the slot machine. If the campaign's image can't be loaded, one of the app's own images
 * replaces it.
 */
export const SlotPicture = memo(function SlotPicture({ symbol: { url, place }, size }: SlotPictureProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const own = symbolPictures[elements[place % elements.length]];
  return (
    <Image
      source={hasFailed ? own : url}
      contentFit="contain"
      onError={() => setHasFailed(true)}
      style={{ width: size, height: size }}
    />
  );
});
