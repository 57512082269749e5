import { network } from '../../platform/network';
import { isSessionExpired } from '../errors/isSessionExpired';

/** False where there is one already, or the phone can't tell. */
async function hasWaitedForNetwork(): Promise<boolean> {
  const state = await network.now().catch(() => undefined);
  if (state?.isConnected !== false) return false;
  await new Promise<void>((resolve) => {
    const stop = network.subscribe(({ isConnected }) => {
      if (!isConnected) return;
      resolve();
      stop();
    });
  });
  return true;
}

/**
 * Reads what a page can't do without. A customer who is in a tunnel is told by the app's own page that there is no
 * network; afterwards it goes on here, and not with an error. For readings only: a change may have been made.
 */
export async function readOnline<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  try {
    return await read();
  } catch (error) {
    if (isSessionExpired(error) || !(await hasWaitedForNetwork())) throw error;
    return readOnline(read);
  }
}
