export interface InAppBrowser {
  /**
   * Opens a web page. `address` is a promise, because browsers only allow a new window directly after a press, when the
   * URL may still be loading.
   */
  open(address: Promise<string>): Promise<void>;
}

export const inAppBrowser: InAppBrowser = {
  async open(address) {
    const { dismissBrowser, openBrowserAsync, WebBrowserResultType } = await import('expo-web-browser');
    const url = await address;
    const { type } = await openBrowserAsync(url);
    if (type !== WebBrowserResultType.LOCKED) return;
    // iOS can't open a page while the previous page is still closing. `expo-web-browser` then wrongly believes that the
    // new page is open, and `dismissBrowser` corrects this before the second attempt.
    await dismissBrowser();
    await openBrowserAsync(url);
  },
};
