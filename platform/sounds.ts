import { type SoundName, soundFiles } from './soundFiles';

export interface Sounds {
  /** Plays a sound, unless the phone is in silent mode. Errors are ignored. */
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
