import { useEffect, useRef, useState } from 'react';
import { generateId } from '#/core/generateId';
import { getFileType } from '#/network/files';
import type { Sound } from '#/platform/audio';
import { openSound } from '#/platform/audio';
import type { StoredFile } from '#/platform/fileStore';
import { fileStore } from '#/platform/fileStore';
import { CallService } from '../CallService';

const silence = { duration: 0, position: 0, isPlaying: false };

/** The recording of a call, ready to play once it has a duration. Its file goes with it. */
export function useRecording(recordUrl: string) {
  const [state, setState] = useState(silence);
  const sound = useRef<Sound>(undefined);

  useEffect(() => {
    let isOpen = true;
    let file: StoredFile | undefined;

    async function load() {
      const { fileName, fileContent } = await CallService.fetchRecording(recordUrl);
      if (!isOpen) return;
      const extension = /\.\w+$/.exec(fileName)?.[0] ?? '';
      file = await fileStore.write(
        fileContent,
        generateId() + extension,
        getFileType({ fileName }, 'audio/mpeg'),
      );
      if (!isOpen) return fileStore.remove(file);
      sound.current = openSound(file.uri, ({ isLoaded, playing, currentTime, duration, didJustFinish }) => {
        if (!isOpen || !isLoaded) return;
        setState({
          duration,
          position: didJustFinish ? 0 : currentTime,
          isPlaying: playing && !didJustFinish,
        });
        if (didJustFinish) {
          sound.current?.pause();
          sound.current?.seekTo(0);
        }
      });
    }
    // Without its recording the row is still worth reading.
    load().catch(() => {});

    return () => {
      isOpen = false;
      sound.current?.remove();
      sound.current = undefined;
      if (file) fileStore.remove(file);
      // The next call of a row that is used again starts silent.
      setState(silence);
    };
  }, [recordUrl]);

  return {
    ...state,
    toggle() {
      if (!state.duration) return;
      if (state.isPlaying) sound.current?.pause();
      else sound.current?.play();
    },
  };
}
