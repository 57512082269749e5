import type { Picture, PictureWish } from './camera';
import { withOrientation } from './withOrientation';

/** Rotated a quarter turn to the left; whoever shows the picture turns it back. */
const LYING = 6;

/** Makes of what the camera took what was wished for. */
export async function finishPicture(
  taken: { uri: string; width: number; height: number },
  { width, height, quality = 1, mirrored, lying }: PictureWish,
): Promise<Picture> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const scale = Math.min(1, width / taken.width, height / taken.height);
  const picture = ImageManipulator.manipulate(taken.uri);
  picture.resize({ width: Math.round(taken.width * scale), height: Math.round(taken.height * scale) });
  if (mirrored) picture.flip('horizontal');
  if (lying) picture.rotate(-90);
  const drawn = await picture.renderAsync();
  const saved = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: quality, base64: true });
  const plain = saved.base64 ?? '';
  // Written last: every other step drops it.
  const base64 = lying ? withOrientation(plain, LYING) : plain;
  return { uri: `data:image/jpeg;base64,${base64}`, base64 };
}
