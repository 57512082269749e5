/*
 * Connects the flags and texts in the page's state to its dialogs, and the dialogs' buttons to the
 * login functions. Data comes in through `state`, and changes go back through `signIn.change`,
 * after which the page passes in a new state. Handlers that start a next step close their own
 * dialog first, so that it doesn't cover what follows.
 */
import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { callBot } from '../../../shared/support/callBot';
import { HelpWebView } from '../../../ui/web/HelpWebView';
import { ApplicationErrorModal } from './ApplicationErrorModal';
import type { EmailSignInFlow, EmailSignInState } from './EmailSignInFlow';
import { AppleIdEmailHidden } from './hiddenAddress/AppleIdEmailHidden';
import { ShareAppleEmail } from './hiddenAddress/ShareAppleEmail';
import { InvalidEmailModal } from './InvalidEmailModal';
import { emailLinkAuthenticationSend, resendLink, setTypedEmail } from './link/emailLink';
import {
  EmailLinkAuthModal,
  EmailLinkSentModal,
  EmailUsModal,
  GenericErrorModal,
} from './link/emailLinkSheets';
import { appleSignInNew } from './providers/appleSignIn';

/**
 * Names of the state fields that hold a boolean. Other fields map to `never`, which disappears
 * from the union: `showHelpModal` stays, `selectedEmail` drops out. A wrong name passed to `close`
 * is therefore a type error.
 */
type Flag = {
  [Key in keyof EmailSignInState]: EmailSignInState[Key] extends boolean ? Key : never;
}[keyof EmailSignInState];

interface EmailSignInSheetsProps {
  signIn: EmailSignInFlow;
  /**
   * Has to be the current state of `signIn.store`, because the dialogs read only this copy.
   */
  state: EmailSignInState;
  navigation: AppNavigation;
}

/**
 * Renders all dialogs of the page that verifies the email ID. Each dialog has its own flag in `state` that opens it.
 */
export function EmailSignInSheets({ signIn, state, navigation }: EmailSignInSheetsProps) {
  // Returns a handler and changes nothing until that handler is called. It clears any boolean
  // field, so the end of the countdown uses it for `showTimer` too.
  const close = (flag: Flag) => () => signIn.change({ [flag]: false });

  const askForHelp = () => {
    const action = 'Action_NeedHelpEmailSignIn';
    analytics.event(action);
    postHogCapture.tocuhEvent({ action, pageName: 'EmailSignIn' });
    signIn.change({ showWrongEmailModal: false });
    callBot(navigation, {
      calledFrom: 'emailSignIn',
      flowType: 'ON_BOARD',
      botType: 'Haptik',
      redirectionType: 'BOT',
    });
  };

  const sendLink = () => {
    // One change closes the dialog and shows the loader, so there is no moment between them in
    // which the login options could be pressed.
    signIn.change({ showEmailLinkAuthModal: false, showLoader: true, loaderText: 'Sending your login link' });
    analytics.event('Action_EmailLinkSignIn');
    // Only the flow is passed on, because the typed email ID is already in its store.
    emailLinkAuthenticationSend(signIn);
  };

  const shareWithApple = () => {
    signIn.change({ shareAppleEmailModal: false });
    appleSignInNew(signIn);
  };

  return (
    <>
      <EmailLinkAuthModal
        isVisible={state.showEmailLinkAuthModal}
        close={close('showEmailLinkAuthModal')}
        registeredEmail={state.emailFetched}
        email={state.emailForLinkAuth}
        isDisabled={state.emailLinkButtonDisabled}
        onChange={(text) => setTypedEmail(signIn, text)}
        onContinue={sendLink}
      />
      <EmailLinkSentModal
        isVisible={state.showEmailLinkSentModal}
        close={close('showEmailLinkSentModal')}
        email={state.emailFetched ?? state.emailForLinkAuth}
        stage={state.stage}
        showTimer={state.showTimer}
        onTimeEnd={close('showTimer')}
        onResend={() => resendLink(signIn)}
      />
      <GenericErrorModal isVisible={state.errorModalState} close={close('errorModalState')} />
      <EmailUsModal
        isVisible={state.showEmailUs}
        close={close('showEmailUs')}
        heading={state.emailUsHeading}
      />
      <InvalidEmailModal
        isVisible={state.showWrongEmailModal}
        close={close('showWrongEmailModal')}
        selectedEmail={state.selectedEmail}
        registeredEmail={state.emailFetched}
        onNeedHelp={askForHelp}
      />
      <ApplicationErrorModal
        isVisible={state.showApplicationErrorModal}
        close={close('showApplicationErrorModal')}
      />
      <ShareAppleEmail
        isVisible={state.shareAppleEmailModal}
        close={close('shareAppleEmailModal')}
        onContinue={shareWithApple}
      />
      <AppleIdEmailHidden isVisible={state.showAppleidHiddenModal} close={close('showAppleidHiddenModal')} />
      <HelpWebView
        isVisible={state.showHelpModal}
        close={close('showHelpModal')}
        address={API_URLS.onBoardingAssistantEmail}
        mobile={signIn.mobile}
      />
    </>
  );
}
