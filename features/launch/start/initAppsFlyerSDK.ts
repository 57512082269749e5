import { attribution } from '../../../platform/attribution';

/** Starts the attribution SDK, which also receives deep links. */
export const initAppsFlyerSDK = (): void =>
  attribution.start(async (link) => {
    const { onDeepLink } = await import('../../../shared/links/attributionLinks');
    await onDeepLink(link);
  });
