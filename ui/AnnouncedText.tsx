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
 * Says a text to somebody who listens: at once, or when its page is seen again. Each new one is said once. What counts
 * on is left out of it, or every second would be said.
 */
export function useAnnouncement(text: string | false | undefined): void {
  const isPageInFront = useIsInFront('page');
  const isCovered = useIsCovered();
  const isAppInFront = useSyncExternalStore(onAppState, isInForeground);
  const isSeen = use(HasWindow) && isAppInFront && isPageInFront && !isCovered;
  const layerName = use(LayerName);
  const said = useRef('');
  useEffect(() => {
    // Nobody hears capitals, nor a space that only keeps its line free.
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

/** A text that has to be heard as soon as it can be read: how something ended, what is wrong. */
export function AnnouncedText(props: AnnouncedTextProps) {
  const { children } = props;
  useAnnouncement(typeof children === 'number' ? String(children) : (children ?? false));
  return <VynText {...props} />;
}
