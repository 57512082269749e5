/*
 * Recognises the URLs of the video service and derives ids and thumbnails from them. Both patterns
 * are built from the hosts in `settings`.
 */
import { settings } from '../../../core/settings';

/**
 * Escapes special characters. Otherwise the dot in a host would match any character, as in
 * "wwwxvideos.example".
 */
const literally = (text: string) => text.replace(/[.+*?^${}()|[\]\\]/g, '\\$&');
const [main, short] = [settings.videos.host, settings.videos.shortHost].map(literally);

/** Matches the URLs of videos and captures the video id. */
const videoUrlPattern = new RegExp(
  `(?:${short}/|${main}/(?:(?:embed|v|shorts)/|watch\\?(?:.+?&)?v=))(?<id>[\\w-]{11})`,
);

export const videoIdOf = (url: unknown): string | undefined =>
  typeof url === 'string' ? videoUrlPattern.exec(url)?.groups?.id : undefined;

/**
 * Checks just the host, so a URL without a video id counts too.
 */
export const isVideo = (url: string): boolean =>
  new RegExp(`^https?://([\\w-]+\\.)*(${main}|${short})/`).test(url);

export function thumbnailOf(url: string): string | undefined {
  const id = videoIdOf(url);
  return id && `${settings.videos.thumbnailUrl}/vi/${id}/hqdefault.jpg`;
}

export const introduction = {
  vid_id: settings.videos.introduction,
  vidURL: `https://${settings.videos.host}/watch?v=${settings.videos.introduction}`,
  text: `Get to know ${settings.appName}`,
};
