import { attribution } from '../../../platform/attribution';

/** Starts the SDK that finds out how customers came to the app. It also receives deep links. */
export const initAppsFlyerSDK = (): void =>
  attribution.start(async (link) => {
    const { onDeepLink } = await import('../../../shared/links/attributionLinks');
    await onDeepLink(link);
  });
