import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoProps {
  url: string;
  isPaused: boolean;
  /** Called when the first frame is visible. Never called if the video can't be loaded. */
  onLoaded: () => void;
  /** Called several times per second with the position in seconds. */
  onProgress: (position: number) => void;
  onEnd: () => void;
}

/** Plays a silent video in the whole parent view. The video starts automatically. */
export function Video({ url, isPaused, onLoaded, onProgress, onEnd }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.muted = true;
    // Music from other apps continues to play.
    created.audioMixingMode = 'mixWithOthers';
    created.timeUpdateEventInterval = 0.25;
    created.play();
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress(currentTime));
  useEventListener(player, 'playToEnd', onEnd);
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [isPaused, player]);

  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={false}
      surfaceType="textureView"
      onFirstFrameRender={onLoaded}
      style={StyleSheet.absoluteFill}
    />
  );
}
