import { Platform, Share } from 'react-native';
import { links } from './links';

export interface ShareContent {
  /** What the sheet is called. */
  title: string;
  message: string;
  /** A link, or a picture's file. */
  url?: string;
  /** A picture's file. */
  imageUrl?: string;
}

export const shareTargets = { WHATSAPP: 'whatsapp' } as const;
export type ShareTarget = (typeof shareTargets)[keyof typeof shareTargets];

export interface ShareSheet {
  /** Whether a picture can go out beside the text; on Android the system's sheet takes one or the other. */
  takesPictures(): boolean;
  /** Rejects where nothing can be shared. */
  open(content: ShareContent): Promise<void>;
  /** Hands the text to one app, without its sheet. */
  openIn(target: ShareTarget, content: ShareContent): Promise<void>;
  isInstalled(target: ShareTarget): Promise<boolean>;
}

const isFile = (url?: string) => Boolean(url?.startsWith('file:'));
/** The link stands in the text once, also where the caller has put it there. */
const textOf = ({ message, url }: ShareContent) =>
  !url || isFile(url) || message.includes(url) ? message : `${message}\n${url}`;

export const shareSheet: ShareSheet = {
  takesPictures: () => Platform.OS === 'ios',
  async open(content) {
    const { title, message, url, imageUrl } = content;
    const picture = [imageUrl, url].find(isFile);
    if (Platform.OS === 'ios' && picture) await Share.share({ message: textOf(content), url: picture });
    else if (Platform.OS === 'ios' && url) await Share.share({ message, url });
    else await Share.share({ title, message: textOf(content) }, { dialogTitle: title });
  },
  openIn: (_whatsapp, content) => links.open(`whatsapp://send?text=${encodeURIComponent(textOf(content))}`),
  // Android compares the host, too: "whatsapp://" alone opens no app.
  isInstalled: (target) => links.canOpen(`${target}://send`),
};
