import { type SoundName, soundFiles } from './soundFiles';

export interface Sounds {
  /** Nobody waits for it; a phone that is silent stays silent. */
  play(name: SoundName): void;
}

async function playOnce(name: SoundName): Promise<void> {
  const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
  await setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' });
  const player = createAudioPlayer(soundFiles[name]);
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => didJustFinish && player.remove());
  player.play();
}

export const sounds: Sounds = {
  play: (name) => void playOnce(name).catch(() => {}),
};
