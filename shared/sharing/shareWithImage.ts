import { type ShareContent, shareSheet } from '../../platform/shareSheet';
import { keepPicture } from './keepPicture';

/** Whether it was shared, cancelled or refused is the customer's own affair. */
export const openShareSheet = (content: ShareContent): Promise<void> =>
  shareSheet.open(content).catch(() => {});

/** Shares a text with a picture from the web, or without it where it can't be had. */
export async function shareWithImage({ imageUrl, ...content }: ShareContent): Promise<void> {
  const picture = imageUrl && shareSheet.takesPictures() ? await keepPicture(imageUrl) : undefined;
  await openShareSheet(picture ? { ...content, imageUrl: picture } : content);
}
