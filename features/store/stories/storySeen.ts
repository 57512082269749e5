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

/** Whether that story was seen on this phone. */
export const isStorySeen = async (storyType: string): Promise<boolean> =>
  (await seenStories()).includes(storyType);

export async function setIsSeen(storyType: string): Promise<void> {
  const seen = new Set([...(await seenStories()), storyType]);
  // The story plays once more where that can't be kept.
  await keyValueStore.set(KEY, JSON.stringify([...seen])).catch(() => {});
}
