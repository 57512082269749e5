export interface InAppBrowser {
  /** Shows the page once its address is there; a browser has to open its window in the press itself. */
  open(address: Promise<string>): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  async open(address) {
    const { dismissBrowser, openBrowserAsync, WebBrowserResultType } = await import('expo-web-browser');
    const url = await address;
    const { type } = await openBrowserAsync(url);
    if (type !== WebBrowserResultType.LOCKED) return;
    // An iPhone can't open a page while the last one closes, but the package then believes that the page is open.
    await dismissBrowser();
    await openBrowserAsync(url);
  },
};
