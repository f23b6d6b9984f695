import { View } from 'react-native';
import { LoadFailed } from '#/components/loading/LoadFailed';
import { Spinner } from '#/components/loading/Spinner';
import { Colors } from '#/components/theme/Colors';
import { Logo } from '#/components/theme/Logo';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

type Props = {
  isEndLoading?: boolean;
  /** False: the list is known to be empty. */
  hasData?: boolean;
  /** Offers another try after an answer that never came. */
  onRetry?: () => void;
};

/** What stands under the last row: more to come, the end, or nothing found. */
export function ListFooter({ isEndLoading, hasData, onRetry }: Props) {
  const { primary } = useAppTheme().colors;
  if (isEndLoading) return <Spinner size={20} color={Colors.MONO_2} style={{ margin: 15 }} />;
  if (onRetry) return <LoadFailed message={strings.errors.listFailed} onRetry={onRetry} />;
  if (hasData === false)
    return (
      <View style={{ alignItems: 'center', paddingTop: 60, gap: 30 }}>
        <Logo height={56} color={Colors.warmererGrey} />
        <Text style={{ fontSize: 24, fontWeight: '700', textAlign: 'center', color: Colors.placeholder }}>
          {strings.errors.noDataAvailable}
        </Text>
      </View>
    );
  return (
    <View style={{ paddingVertical: 50 }}>
      <Logo height={28} color={primary} />
    </View>
  );
}
