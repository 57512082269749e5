import { sleep } from '../../../../core/helpers/sleep';
import { EmailLinkStage } from '../signIn/EmailSignInState';
import type { SignIn } from '../signIn/SignIn';

/** The phone can't raise a sheet while another one is still going down. */
const BETWEEN_SHEETS_MS = 500;

/** No mail came: the first time another one is sent, after that the support takes over. */
export async function resendLink(signIn: SignIn): Promise<void> {
  const isFirst = signIn.state.stage === EmailLinkStage.FIRST_SEND;
  signIn.change({
    showEmailLinkSentModal: false,
    ...(isFirst && { emailUsHeading: 2, stage: EmailLinkStage.SECOND_SEND }),
  });
  await sleep(BETWEEN_SHEETS_MS);
  if (isFirst) onPressSendEmail(signIn);
  else signIn.change({ showEmailUs: true });
}

export const onPressSendEmail = (signIn: SignIn): void => signIn.change({ showEmailLinkAuthModal: true });
