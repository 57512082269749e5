import { use, useEffect, useRef, useSyncExternalStore } from 'react';
import { isInForeground } from '../platform/isInForeground';
import { screenReader } from '../platform/screenReader';
import { shell } from '../platform/shell';
import { useIsCovered } from './PageCover';
import { HasWindow } from './sheets/HasWindow';
import { LayerName } from './sheets/LayerName';
import { useIsInFront } from './sheets/useIsInFront';
import { speak } from './speech';
import { VynText, type VynTextProps } from './VynText';

const onAppState = (onChange: () => void) => shell.onAppState(onChange);

/**
 * Makes screen readers announce a text as soon as its page is visible. Each new text is announced once. Leave
 * countdowns out of `text`, because every second would be announced.
 */
export function useAnnouncement(text: string | false | undefined): void {
  const isPageInFront = useIsInFront('page');
  const isCovered = useIsCovered();
  const isAppInFront = useSyncExternalStore(onAppState, isInForeground);
  const isSeen = use(HasWindow) && isAppInFront && isPageInFront && !isCovered;
  const layerName = use(LayerName);
  const said = useRef('');
  useEffect(() => {
    // Doesn't announce a text again if it sounds the same, for example if only the capital letters differ. A single
    // space counts as no text, because callers use it to keep the height of an empty line.
    const sound = (text || '').trim().toLowerCase();
    if (!isSeen || sound === said.current) return;
    return speak(() => {
      said.current = sound;
      if (text && sound && text !== layerName) screenReader.say(text);
    });
  }, [text, layerName, isSeen]);
}

interface AnnouncedTextProps extends VynTextProps {
  children: string | number | false | null | undefined;
}

/** Shows a text that screen readers announce immediately, for example an error or the result of a payment. */
export function AnnouncedText(props: AnnouncedTextProps) {
  const { children } = props;
  useAnnouncement(typeof children === 'number' ? String(children) : (children ?? false));
  return <VynText {...props} />;
}
