import { memo, useState } from 'react';
import { Image } from '../../../ui/Image';
import type { SlotSymbol } from './reels';
import { elements, symbolPictures } from './symbols';

interface SlotPictureProps {
  symbol: SlotSymbol;
  size: number;
}

/** One picture of a reel, or one of the app's own while the campaign's can't be had. */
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
