import { attribution } from '../../../platform/attribution';

/** Starts the attribution service, which also tells the link through which the customer came. */
export const initAppsFlyerSDK = (): void =>
  attribution.start(async (link) => {
    const { onDeepLink } = await import('../../../shared/links/attributionLinks');
    await onDeepLink(link);
  });
