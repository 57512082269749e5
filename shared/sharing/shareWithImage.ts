import { type ShareContent, shareSheet } from '../../platform/shareSheet';
import { cacheImage } from './cacheImage';

/**
 * Opens the phone's share sheet. Errors are ignored, because the share sheet also reports an error if the customer
 * closes it.
 */
export const openShareSheet = (content: ShareContent): Promise<void> =>
  shareSheet.open(content).catch(() => {});

/** Shares a text with an image from the web. If the image can't be downloaded, only the text is shared. */
export async function shareWithImage({ imageUrl, ...content }: ShareContent): Promise<void> {
  const picture = imageUrl && shareSheet.takesPictures() ? await cacheImage(imageUrl) : undefined;
  await openShareSheet(picture ? { ...content, imageUrl: picture } : content);
}
