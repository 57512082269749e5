import { settings } from '../../../core/settings';

const literally = (text: string) => text.replace(/[.+*?^${}()|[\]\\]/g, '\\$&');
const [main, short] = [settings.videos.host, settings.videos.shortHost].map(literally);

/** Matches the URL formats of the video service and captures the video id. */
const videoUrlPattern = new RegExp(
  `(?:${short}/|${main}/(?:(?:embed|v|shorts)/|watch\\?(?:.+?&)?v=))(?<id>[\\w-]{11})`,
);

/** Returns the id of a video from its URL, or undefined if the URL contains no id. */
export const videoIdOf = (url: unknown): string | undefined =>
  typeof url === 'string' ? videoUrlPattern.exec(url)?.groups?.id : undefined;

export const isVideo = (url: string): boolean =>
  new RegExp(`^https?://([\\w-]+\\.)*(${main}|${short})/`).test(url);

/** Returns the URL of the video's thumbnail, or undefined if the URL contains no video id. */
export function thumbnailOf(url: string): string | undefined {
  const id = videoIdOf(url);
  return id && `${settings.videos.thumbnailUrl}/vi/${id}/hqdefault.jpg`;
}

export const introduction = {
  vid_id: settings.videos.introduction,
  vidURL: `https://${settings.videos.host}/watch?v=${settings.videos.introduction}`,
  text: `Get to know ${settings.appName}`,
};
