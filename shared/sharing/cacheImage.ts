import { hashOf } from '../../core/helpers/hashOf';
import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { pictureFiles } from '../../platform/pictureFiles';

/**
 * Returns a file name for the cached image. The name contains a hash of the URL, because different images often have
 * the same file name, such as "banner.png".
 */
function nameOf(address: string): string {
  const [ending = ''] = address.split(/[?#]/, 1)[0].match(/\.[a-z\d]{2,5}$/i) ?? [];
  return hashOf(address) + ending;
}

/**
 * Downloads an image once and returns the URL of the cached file. Returns undefined if the download fails. Local files
 * are returned unchanged.
 */
export async function cacheImage(address: string): Promise<string | undefined> {
  if (!/^https?:/i.test(address)) return address;
  try {
    const name = nameOf(address);
    const cached = await pictureFiles.find(name);
    if (cached) return cached;
    const response = await fetchWithTimeout(address);
    if (response.status !== 200) return undefined;
    const bytes = new Uint8Array(await response.arrayBuffer());
    return bytes.length > 0 ? await pictureFiles.keep(name, bytes) : undefined;
  } catch {
    return undefined;
  }
}
