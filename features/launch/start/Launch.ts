import { GIFT_CARD_NOTIFICATION } from '../../../core/device/createLocalNotification';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { authSession } from '../../../core/session/authSession';
import { endSession } from '../../../core/session/endSession';
import { dynamicLinks } from '../../../platform/dynamicLinks';
import { googleSignIn } from '../../../platform/googleSignIn';
import { network } from '../../../platform/network';
import { notifications } from '../../../platform/notifications';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { isUpdateForced } from '../../../shared/launch/start/AppUpdate';
import { findWayIn, type WayIn } from './findWayIn';
import { handleDynamicLink } from './handleDynamicLink';
import { registerAppWithFCM } from './registerAppWithFCM';

const isOffline = (): Promise<boolean> =>
  network.now().then(
    // `isConnected` is null while the phone doesn't know its connection state.
    ({ isConnected }) => isConnected === false,
    () => false,
  );

/**
 * Chooses the page that opens after the launch screen. There is a single instance for the whole app. `visit` is called
 * each time the launch screen opens.
 */
export class Launch {
  private isHardUpdateAvailable = false;
  /** Card product from the link that started the app. */
  private product: string | null = null;
  private launchLink?: Promise<void>;

  constructor(private readonly navigation: AppNavigation) {}

  /**
   * Opens the page for a required update. If the backend responds late, this page covers the page that is already open.
   */
  async checkForUpdate(): Promise<void> {
    this.isHardUpdateAvailable = await isUpdateForced();
    if (this.isHardUpdateAvailable) this.navigation.navigate('ForceUpdateScreen');
  }

  /**
   * Ends the session and then opens the first page, for example the login page. Call the returned function to prevent
   * this page from opening.
   */
  visit(): Unsubscribe {
    endSession();
    // Removes the notification that `redeemNow` shows for a gift card. The app usually removes the notification after a
    // minute, but not if the phone has stopped the app in the meantime.
    notifications.cancel(GIFT_CARD_NOTIFICATION).catch(() => {});
    let isOver = false;
    const open = ([name, params]: WayIn) => {
      if (isOver) return;
      isOver = true;
      if (this.isHardUpdateAvailable) this.navigation.navigate('ForceUpdateScreen');
      else this.navigation.navigate(name, params);
    };

    googleSignIn.configure({ webClientId: authSession.webClientId, offlineAccess: false });
    registerAppWithFCM().catch((error) => {
      sendErrorToFirebase(`Error in registerAppWithFCM in FirstScreen ${error}`);
      open(['ErrorScreen']);
    });
    const stopListening = dynamicLinks.onLink((link) => this.followLink(link));
    const wayIn = this.openWithDynamicLinks().then(() => findWayIn(this.product));
    // If the phone is offline, opens `NoNetwork`. When the connection is back, `NoNetwork` returns to the launch
    // screen, which calls `visit` again.
    isOffline().then((isSo) => (isSo ? open(['NoNetwork']) : wayIn.then(open)));
    return () => {
      isOver = true;
      stopListening();
    };
  }

  /**
   * Handles the link that started the app. The phone returns this link as long as the app runs, so the promise is
   * stored to handle it only once.
   */
  private openWithDynamicLinks(): Promise<void> {
    this.launchLink ??= dynamicLinks.initial().then(
      (link) => this.followLink(link),
      (error) => sendErrorToFirebase(`Error in openWithDynamicLinks in FirstScreen ${error}`),
    );
    return this.launchLink;
  }

  private followLink(link: { url: string } | null): void {
    if (link) this.product = handleDynamicLink(link) ?? this.product;
  }
}
