import { type ShareContent, shareSheet } from '../../platform/shareSheet';
import { cacheImage } from './cacheImage';

/**
 * Opens the system's share sheet. Errors are ignored, because the share sheet also reports an error if the customer
 * cancels.
 */
export const openShareSheet = (content: ShareContent): Promise<void> =>
  shareSheet.open(content).catch(() => {});

/** Shares a text with an image from the web. The image is left out if it can't be loaded. */
export async function shareWithImage({ imageUrl, ...content }: ShareContent): Promise<void> {
  const picture = imageUrl && shareSheet.takesPictures() ? await cacheImage(imageUrl) : undefined;
  await openShareSheet(picture ? { ...content, imageUrl: picture } : content);
}
