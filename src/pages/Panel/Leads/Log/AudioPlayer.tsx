import { random } from 'es-toolkit';
import { useContext } from 'react';
import { View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { IconBtn } from '#/components/buttons/IconBtn';
import { InRow } from '#/components/cards/Fact';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useRecording } from './useRecording';

const BARS = 70;
const WIDTH = 4;

/** A picture of speech, the same for every call. */
const heights = Array.from({ length: BARS }, () => random(1, 16));

/** "75:03": minutes are not folded into hours. */
const clock = (seconds: number) =>
  [seconds / 60, seconds % 60]
    .map((part) => String(Math.floor(Math.max(part, 0))).padStart(2, '0'))
    .join(':');

/** Plays the recording of a call. */
export function AudioPlayer({ recordingUrl }: { recordingUrl: string }) {
  const { duration, position, isPlaying, toggle } = useRecording(recordingUrl);
  // In a list's row it is as high as its button.
  const height = useContext(InRow) ? 30 : 50;
  const played = duration ? Math.floor((position / duration) * BARS) : 0;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 5,
        paddingRight: 15,
        marginBottom: height === 50 ? 12 : 2,
        height,
        borderRadius: 8,
        backgroundColor: Colors.MONO_4,
      }}
    >
      <IconBtn
        icon={isPlaying ? 'pause' : 'play'}
        label={isPlaying ? strings.callsAndTextsLogs.pause : strings.callsAndTextsLogs.play}
        size={30}
        color={duration ? Colors.governorBay : Colors.MONO_3}
        onPress={toggle}
      />
      <View style={{ flex: 1 }}>
        <Svg width="100%" height={height} viewBox={`0 0 ${BARS * WIDTH} 50`} preserveAspectRatio="none">
          {heights.map((height, index) => (
            <Line
              key={index}
              x1={index * WIDTH + 2}
              x2={index * WIDTH + 2}
              y1={25 - height}
              y2={25 + height}
              strokeWidth={2.5}
              stroke={index < played ? Colors.governorBay : Colors.MONO_3}
            />
          ))}
        </Svg>
      </View>
      <Text style={{ color: Colors.MONO_1 }}>{clock(duration - position)}</Text>
    </View>
  );
}
