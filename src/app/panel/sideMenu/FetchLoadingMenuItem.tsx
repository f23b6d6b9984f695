import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from 'react-native-paper';
import Animated from 'react-native-reanimated';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

type Props = {
  progress: number | null;
  /** Whether the menu is open: the rows below would move up under a tap. */
  isInSight: boolean;
};

/** How far the data is loaded ahead. It fades once that is complete; its room goes when nobody sees it. */
export function FetchLoadingMenuItem({ progress, isInSight }: Props) {
  'use no memo'; // The label follows the language.
  const { menuText, menuSelected } = useAppTheme().colors;
  const [isShown, setIsShown] = useState((progress ?? 0) < 100);
  const percent = Math.min(100, Math.max(0, progress ?? 0));
  const isComplete = percent >= 100;
  const color = isComplete ? Colors.lightGreen : menuText;

  useEffect(() => {
    if (!isComplete || isInSight) return;
    const timer = setTimeout(setIsShown, 800, false);
    return () => clearTimeout(timer);
  }, [isComplete, isInSight]);

  if (!isShown) return null;
  return (
    <Animated.View
      aria-hidden={isComplete}
      style={[styles.row, { backgroundColor: menuSelected, opacity: isComplete ? 0 : 1 }]}
    >
      <View style={styles.texts}>
        <Text style={{ fontSize: 13, color: menuText }}>{strings.offline.fetchLoading.status}</Text>
        <Text style={{ fontSize: 13, color }}>{`${Math.floor(percent)}%`}</Text>
      </View>
      <ProgressBar
        accessibilityLabel={strings.offline.fetchLoading.status}
        progress={percent / 100}
        color={color}
        style={styles.bar}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 10,
    marginBottom: 10,
    padding: 10,
    borderRadius: 8,
    transitionProperty: 'opacity',
    transitionDelay: 500,
    transitionDuration: 250,
  } as object,
  texts: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
  bar: { borderRadius: 2, backgroundColor: 'rgba(128, 128, 128, 0.4)' },
});
