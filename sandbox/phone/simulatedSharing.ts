/*
 * Records what the app shares in `phone.shared` instead of passing it to another app, and keeps
 * picture paths in a map that a reset clears. Both ways of sharing end in `share`; only `openIn`
 * names a target.
 */
import type { PictureFiles } from '../../platform/pictureFiles';
import { type ShareContent, type ShareSheet, shareTargets } from '../../platform/shareSheet';
import { phone, whenReset } from './phone';
import { ask } from './questions';

async function share(content: ShareContent, target?: string) {
  phone.shared.push({ ...content, target });
}

export const simulatedShareSheet: ShareSheet = {
  takesPictures: () => true,
  async open(content) {
    const { title, message, url, imageUrl } = content;
    const choice = await ask(
      {
        title,
        text: [message, url].filter(Boolean).join('\n\n'),
        picture: imageUrl,
        choices: ['WhatsApp', 'Messages', 'Cancel'],
      },
      'Messages',
    );
    // Cancelling rejects, so callers must handle it as an error. Nothing is recorded in this case.
    if (choice === 'Cancel') throw new Error('User did not share');
    await share(content);
  },
  openIn: (target, content) => share(content, target),
  isInstalled: async (target) => target === shareTargets.WHATSAPP,
};

const files = new Map<string, string>();
whenReset(() => files.clear());

/** Keeps picture files in memory, for unit tests. Browsers use the real module. */
export const memoryPictureFiles: PictureFiles = {
  find: async (name) => files.get(name) ?? null,
  // Stores only a path made from the name, so keeping the same name twice gives the same path and
  // one entry.
  async keep(name) {
    files.set(name, `file:///images/${name}`);
    return `file:///images/${name}`;
  },
};
