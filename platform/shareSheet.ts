import { Platform, Share } from 'react-native';
import { links } from './links';
import { optionalNativeModule } from './optionalNativeModule';

export interface ShareContent {
  title: string;
  message: string;
  /** Link to share, or the file URI of a picture. */
  url?: string;
  /** File URI of a picture to share together with the text. */
  imageUrl?: string;
}

export const shareTargets = { WHATSAPP: 'whatsapp' } as const;
export type ShareTarget = (typeof shareTargets)[keyof typeof shareTargets];

export interface ShareSheet {
  /** Returns true if a picture can be shared together with the text. */
  takesPictures(): boolean;
  /** Opens the share sheet. Rejects if the phone can't share. */
  open(content: ShareContent): Promise<void>;
  /** Opens an app such as WhatsApp with the text, without the share sheet. */
  openIn(target: ShareTarget, content: ShareContent): Promise<void>;
  isInstalled(target: ShareTarget): Promise<boolean>;
}

const isFile = (url?: string) => Boolean(url?.startsWith('file:'));
/** Returns the message with the link. The link isn't added again if the message already contains it. */
const textOf = ({ message, url }: ShareContent) =>
  !url || isFile(url) || message.includes(url) ? message : `${message}\n${url}`;

/** Native module of react-native-share. Only Android builds contain this module. */
interface AndroidShare {
  open(options: { title: string; message: string; url: string; type: string }): Promise<unknown>;
}

const androidShare = () => (Platform.OS === 'android' ? optionalNativeModule<AndroidShare>('RNShare') : null);

/**
 * Shares text and picture on Android, where React Native's `Share` only takes text. Returns false if the share sheet
 * didn't open.
 */
async function sharePictureOnAndroid(picture: string, content: ShareContent): Promise<boolean> {
  const share = androidShare();
  if (!share) return false;
  try {
    const { File, Paths } = await import('expo-file-system');
    const source = new File(picture);
    // Other apps can only read files in the cache folder.
    const copy = new File(Paths.cache, `shared-${source.name}`);
    await source.copy(copy, { overwrite: true });
    await share.open({ title: content.title, message: textOf(content), url: copy.uri, type: 'image/*' });
    return true;
  } catch {
    return false;
  }
}

export const shareSheet: ShareSheet = {
  takesPictures: () => Platform.OS === 'ios' || androidShare() !== null,
  async open(content) {
    const { title, message, url, imageUrl } = content;
    const picture = [imageUrl, url].find(isFile);
    if (picture && (await sharePictureOnAndroid(picture, content))) return;
    if (Platform.OS === 'ios' && picture) await Share.share({ message: textOf(content), url: picture });
    else if (Platform.OS === 'ios' && url) await Share.share({ message, url });
    else await Share.share({ title, message: textOf(content) }, { dialogTitle: title });
  },
  openIn: (_whatsapp, content) => links.open(`whatsapp://send?text=${encodeURIComponent(textOf(content))}`),
  // The host "send" is necessary, because on Android "whatsapp://" alone matches no app.
  isInstalled: (target) => links.canOpen(`${target}://send`),
};
