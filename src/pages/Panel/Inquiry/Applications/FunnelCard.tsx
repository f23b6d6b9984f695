import { View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { BoardCard } from '#/components/cards/BoardCard';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** How many applications are at a stage, or have come as far. */
export interface StageCount {
  stageName: string;
  rentalApplicationCount: number;
  stageColor: string;
}

const WIDTH = 140;
const HEIGHT = 22;
/** A band stays wide enough for its number. */
const MIN_WIDTH = 30;

/** How many of the applications that were started reach each stage. */
export function FunnelCard({ title, stages }: { title: string; stages: StageCount[] }) {
  const started = stages[0]?.rentalApplicationCount;
  const bands = stages.filter(({ rentalApplicationCount: count }) => count > 0);
  const most = Math.max(...bands.map(({ rentalApplicationCount: count }) => count));
  const widthOf = ({ rentalApplicationCount: count }: StageCount) =>
    MIN_WIDTH + ((WIDTH - MIN_WIDTH) * count) / most;

  return (
    <BoardCard title={title}>
      {!bands.length && (
        <Text style={{ textAlign: 'center', paddingVertical: 20 }}>{strings.common.NoData}</Text>
      )}
      {bands.map((stage, index) => {
        const { stageName, rentalApplicationCount: count, stageColor } = stage;
        const top = widthOf(stage) / 2;
        const bottom = widthOf(bands[index + 1] ?? stage) / 2;
        const middle = WIDTH / 2;
        const share = started ? ` - ${Math.round((count / started) * 100)}%` : '';
        return (
          <View key={stageName} style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
            <View style={{ width: WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' }}>
              <Svg width={WIDTH} height={HEIGHT} style={[{ position: 'absolute' }]}>
                <Polygon
                  fill={stageColor}
                  points={`${middle - top},0 ${middle + top},0 ${middle + bottom},${HEIGHT} ${middle - bottom},${HEIGHT}`}
                />
              </Svg>
              <Text style={{ color: 'white', fontSize: 14, fontWeight: '700' }}>{count}</Text>
            </View>
            <Text style={{ flex: 1, fontSize: 15, lineHeight: 20 }}>{`${stageName} : ${count}${share}`}</Text>
          </View>
        );
      })}
    </BoardCard>
  );
}
