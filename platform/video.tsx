import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoProps {
  url: string;
  isPaused: boolean;
  /** The first picture can be seen. A clip that doesn't come never gets there. */
  onLoaded: () => void;
  /** Some times a second, with the position in seconds. */
  onProgress: (position: number) => void;
  onEnd: () => void;
}

/** A silent clip that fills its parent and begins by itself. */
export function Video({ url, isPaused, onLoaded, onProgress, onEnd }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.muted = true;
    // The customer's own music plays on.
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
