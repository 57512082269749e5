import { sleep } from '../../core/helpers/sleep';
import { API_URLS } from '../../core/requests/API_URLS';
import { settings } from '../../core/settings';
import { phone } from './phone';
import { ask } from './questions';

const link = (code: string) => `${settings.webUrl}/signIn?mode=signIn&oobCode=${code}`;

const choices = ['Open the link', 'Open an expired link', 'Later'] as const;

async function mailArrives() {
  await sleep(1500);
  const choice = await ask({ title: 'New email: Log in to Quorvel', choices }, 'Later');
  if (choice === 'Later') return;
  phone.send('link', { url: link(choice === 'Open the link' ? 'newest' : 'expired') });
}

/**
 * Simulates the email with a login link: the simulated phone receives the link as soon as the app has requested it, for
 * any email ID.
 */
export function deliverLoginEmails(): void {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const response = await send(input, init);
    if (response.ok && input === API_URLS.sendEmailLink) mailArrives();
    return response;
  };
}
