/*
 * Asks for a rating through the app's native module if there is one, and otherwise through
 * `expo-store-review`, which is loaded only then.
 */
import { optionalNativeModule } from './optionalNativeModule';

/** Rating dialog of the app store. The system decides whether the dialog really appears. */
export interface Rating {
  iOSAppRating(): void;
  rate(answer: (success: boolean, reason?: string) => void): void;
}

async function askStore() {
  const { isAvailableAsync, requestReview } = await import('expo-store-review');
  if (!(await isAvailableAsync())) throw new Error('The store’s rating dialog is not available');
  await requestReview();
}

export const rating: Rating = {
  iOSAppRating() {
    const found = optionalNativeModule<Pick<Rating, 'iOSAppRating'>>('NativeUtilities');
    if (found) found.iOSAppRating();
    else askStore().catch(() => {});
  },
  // In the fallback, true means only that the request didn't fail, not that the customer left a
  // rating. An unavailable dialog is reported as false with the error's message.
  rate(answer) {
    const found = optionalNativeModule<Pick<Rating, 'rate'>>('InAppRate');
    if (found) found.rate(answer);
    else
      askStore().then(
        () => answer(true),
        (error) => answer(false, String(error?.message ?? error)),
      );
  },
};
