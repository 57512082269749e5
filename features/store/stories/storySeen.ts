import { arrayAt } from '../../../core/helpers/lookups';
import { keyValueStore } from '../../../platform/keyValueStore';

const KEY = 'storeStorySeen';

async function seenStories(): Promise<unknown[]> {
  try {
    return arrayAt('', JSON.parse((await keyValueStore.get(KEY)) ?? '[]')) ?? [];
  } catch {
    return [];
  }
}

/** Returns true if this phone has already shown the introduction to this kind of product. */
export const isStorySeen = async (storyType: string): Promise<boolean> =>
  (await seenStories()).includes(storyType);

export async function setIsSeen(storyType: string): Promise<void> {
  const seen = new Set([...(await seenStories()), storyType]);
  // Ignores the error, because the only effect is that the introduction is shown again.
  await keyValueStore.set(KEY, JSON.stringify([...seen])).catch(() => {});
}
