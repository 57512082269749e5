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
    // `isConnected` is null if the connection state isn't known yet.
    ({ isConnected }) => isConnected === false,
    () => false,
  );

/**
 * Decides which page opens after the launch screen. The app has only one instance, and each return to the launch screen
 * is a new visit.
 */
export class Launch {
  private isHardUpdateAvailable = false;
  /** Product that a link has recommended. */
  private product: string | null = null;
  private launchLink?: Promise<void>;

  constructor(private readonly navigation: AppNavigation) {}

  /**
   * Opens the update page if the backend requires an update. The update page covers the current page if the response is
   * slow.
   */
  async checkForUpdate(): Promise<void> {
    this.isHardUpdateAvailable = await isUpdateForced();
    if (this.isHardUpdateAvailable) this.navigation.navigate('ForceUpdateScreen');
  }

  /**
   * Ends the session and opens the next page. Returns a function that cancels the visit, so that no page opens
   * afterwards.
   */
  visit(): Unsubscribe {
    endSession();
    // Removes a gift card notification that the app should have removed after a minute, because the phone may have
    // ended the app before that.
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
    // After the connection is back, `NoNetwork` returns here, which starts a new visit.
    isOffline().then((isSo) => (isSo ? open(['NoNetwork']) : wayIn.then(open)));
    return () => {
      isOver = true;
      stopListening();
    };
  }

  /**
   * Follows the link that started the app. Only the first call reads the link, because the phone returns the same link
   * as long as the app runs.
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
