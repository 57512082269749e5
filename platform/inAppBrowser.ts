export interface InAppBrowser {
  /**
   * Opens a web page. `address` is a promise, so that the URL can still be loading when this function is called.
   * Browsers only allow a new window directly after a press.
   */
  open(address: Promise<string>): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  async open(address) {
    const { dismissBrowser, openBrowserAsync, WebBrowserResultType } = await import('expo-web-browser');
    const url = await address;
    const { type } = await openBrowserAsync(url);
    if (type !== WebBrowserResultType.LOCKED) return;
    // iOS can't open a page while the previous page is closing, but the package then believes that the new page is
    // open. `dismissBrowser` corrects this, so that the second attempt works.
    await dismissBrowser();
    await openBrowserAsync(url);
  },
};
