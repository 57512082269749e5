import { hashOf } from '../../core/helpers/hashOf';
import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { pictureFiles } from '../../platform/pictureFiles';

/** Different pictures often end in the same name ("banner.png"). */
function nameOf(address: string): string {
  const [ending = ''] = address.split(/[?#]/, 1)[0].match(/\.[a-z\d]{2,5}$/i) ?? [];
  return hashOf(address) + ending;
}

/** The file of a picture from the web, loaded the first time; nothing when it can't be had whole. */
export async function keepPicture(address: string): Promise<string | undefined> {
  if (!/^https?:/i.test(address)) return address;
  try {
    const name = nameOf(address);
    const kept = await pictureFiles.find(name);
    if (kept) return kept;
    const response = await fetchWithTimeout(address);
    if (response.status !== 200) return undefined;
    const bytes = new Uint8Array(await response.arrayBuffer());
    return bytes.length > 0 ? await pictureFiles.keep(name, bytes) : undefined;
  } catch {
    return undefined;
  }
}
