import type { AudioMode } from 'expo-audio';
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface Sound {
  /** In seconds. */
  readonly duration: number;
  readonly currentTime: number;
  play(): void;
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  /** Frees what the sound holds. */
  remove(): void;
}

export interface SoundStatus {
  isLoaded: boolean;
  playing: boolean;
  currentTime: number;
  duration: number;
  didJustFinish: boolean;
}

const playback: AudioMode = {
  playsInSilentMode: true,
  interruptionMode: 'doNotMix',
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
};

/** Opens a sound file; `onStatus` hears of every change, and of the position several times a second. */
export function openSound(uri: string, onStatus: (status: SoundStatus) => void): Sound {
  // Whoever presses play wants to hear it, also with the phone on silent.
  setAudioModeAsync(playback).catch(() => {});
  const player = createAudioPlayer({ uri }, { updateInterval: 100 });
  player.addListener('playbackStatusUpdate', onStatus);
  return player;
}
