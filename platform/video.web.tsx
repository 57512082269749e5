/*
 * Plays a silent video that fills its parent. The element doesn't start by itself: an effect
 * starts and pauses it according to `isPaused`.
 */
import { useEffect, useRef } from 'react';
import type { VideoProps } from './video';

export function Video({ url, isPaused, onLoaded, onProgress, onEnd }: VideoProps) {
  const player = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPaused) player.current?.pause();
    else player.current?.play().catch(() => {}); // `play` rejects if the video can't be loaded.
  }, [isPaused]);

  // `muted` matters for more than silence, because browsers block videos with sound that start
  // without a press. `playsInline` keeps iPhones from switching to full screen.
  return (
    <video
      ref={player}
      src={url}
      muted
      playsInline
      aria-hidden
      onLoadedData={onLoaded}
      onTimeUpdate={({ currentTarget }) => onProgress(currentTarget.currentTime)}
      onEnded={onEnd}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
