export interface InAppBrowser {
  /** Shows the page once its address is there; a browser has to open its window in the press itself. */
  open(address: Promise<string>): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  async open(address) {
    const { openBrowserAsync } = await import('expo-web-browser');
    await openBrowserAsync(await address);
  },
};
