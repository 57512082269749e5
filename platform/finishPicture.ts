import type { Picture, PictureWish } from './camera';
import { crashReports } from './crashReports';
import { withOrientation } from './withOrientation';

/**
 * Scales, mirrors and compresses a photo as requested by the caller. Returns the photo as Base64 and deletes its files,
 * also after an error.
 */
export async function finishPicture(
  taken: { uri: string; width: number; height: number },
  { width, height, quality = 1, mirrored, orientation }: PictureWish,
): Promise<Picture> {
  const written = [taken.uri];
  try {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const scale = Math.min(1, width / taken.width, height / taken.height);
    const picture = ImageManipulator.manipulate(taken.uri);
    picture.resize({ width: Math.round(taken.width * scale), height: Math.round(taken.height * scale) });
    if (mirrored) picture.flip('horizontal');
    const drawn = await picture.renderAsync();
    const saved = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: quality, base64: true });
    written.push(saved.uri);
    const shown = saved.base64 ?? '';
    return {
      uri: `data:image/jpeg;base64,${shown}`,
      // The orientation is added at the end, because resizing and compressing the photo would remove it.
      base64: orientation === undefined ? shown : withOrientation(shown, orientation),
    };
  } finally {
    await remove(written.filter((uri) => uri.startsWith('file:')));
  }
}

async function remove(files: readonly string[]): Promise<void> {
  if (files.length === 0) return;
  const { File } = await import('expo-file-system');
  for (const uri of files) {
    try {
      new File(uri).delete();
    } catch (error) {
      // Ignores the error, because the finished picture can be used even if a temporary file couldn't be deleted.
      crashReports.record(`Error in removing a photograph, ${error}`);
    }
  }
}
