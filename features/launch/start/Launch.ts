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
    // Null: not known yet.
    ({ isConnected }) => isConnected === false,
    () => false,
  );

/** What the launch screen decides, for as long as the app runs: each return to it is a new visit. */
export class Launch {
  private isHardUpdateAvailable = false;
  /** The product that a link recommended. */
  private product: string | null = null;
  private launchLink?: Promise<void>;

  constructor(private readonly navigation: AppNavigation) {}

  /** The answer may come late; then it covers whatever is open. */
  async checkForUpdate(): Promise<void> {
    this.isHardUpdateAvailable = await isUpdateForced();
    if (this.isHardUpdateAvailable) this.navigation.navigate('ForceUpdateScreen');
  }

  /** Ends the session and finds the way in. Returns how to end the visit: after that it opens nothing more. */
  visit(): Unsubscribe {
    endSession();
    // The phone may have ended the app before the minute was over for which it shows.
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
    // A customer who waits for a connection there comes back here for a new visit.
    isOffline().then((isSo) => (isSo ? open(['NoNetwork']) : wayIn.then(open)));
    return () => {
      isOver = true;
      stopListening();
    };
  }

  /** Once: the phone names the link that started the app for as long as the app runs. */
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
