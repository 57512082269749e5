import type { InAppBrowser } from './inAppBrowser';

export const inAppBrowser: InAppBrowser = {
  async open(address) {
    const page = window.open('', '_blank');
    if (!page) throw new Error('The browser has blocked the page');
    // Prevents the merchant's page from navigating the app's own window.
    page.opener = null;
    try {
      page.location.href = await address;
    } catch (error) {
      page.close();
      throw error;
    }
  },
};
