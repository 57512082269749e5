import type { Picture, PictureWish } from './camera';
import { withOrientation } from './withOrientation';

/** Makes of what the camera took what was wished for. */
export async function finishPicture(
  taken: { uri: string; width: number; height: number },
  { width, height, quality = 1, mirrored, orientation }: PictureWish,
): Promise<Picture> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const scale = Math.min(1, width / taken.width, height / taken.height);
  const picture = ImageManipulator.manipulate(taken.uri);
  picture.resize({ width: Math.round(taken.width * scale), height: Math.round(taken.height * scale) });
  if (mirrored) picture.flip('horizontal');
  const drawn = await picture.renderAsync();
  const saved = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: quality, base64: true });
  const shown = saved.base64 ?? '';
  return {
    uri: `data:image/jpeg;base64,${shown}`,
    // Written last: every other step drops it.
    base64: orientation === undefined ? shown : withOrientation(shown, orientation),
  };
}
