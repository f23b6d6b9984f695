import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AsyncStorageService } from '#/network/AsyncStorageService';

/** How high the figures of each list were last. The device keeps it for the next start, as it keeps the rows. */
const heights = new Map<string, number>();

type Props = {
  list: string;
  /** The server is about to answer. */
  areComing: boolean;
  /** Nothing until they are there. */
  children: ReactNode;
};

/**
 * The figures above a list, which come with the server's answer. The kept rows show before, and would move away
 * under a tap: so the figures have the room at once that they took last time.
 */
export function Figures({ list, areComing, children }: Props) {
  const key = `FIGURES_HEIGHT ${list}`;
  const [height, setHeight] = useState(heights.get(key));
  // Those that show from the start on need no room.
  const isMeasured = useRef(!!children);

  useEffect(() => {
    if (!height) AsyncStorageService.getItem<number>(key).then((kept) => setHeight(kept?.data));
  }, []);

  /** Only as they open: later the user may turn to a higher card. */
  function measure(measured: number) {
    if (isMeasured.current) return;
    isMeasured.current = true;
    heights.set(key, measured);
    AsyncStorageService.setItem(key, measured).catch(() => {});
  }

  // With a key of its own, else the figures would take over this view, and a view only tells of a new height.
  if (!children) return areComing && <View key="room" style={{ height }} />;
  return <View onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}>{children}</View>;
}
