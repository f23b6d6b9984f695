import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { DialogButton } from '#/components/theme/DialogButton';
import { Logo } from '#/components/theme/Logo';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';

type Props = {
  isEndLoading?: boolean;
  /** False: the list is known to be empty. */
  hasData?: boolean;
  /** Offers another try after a first answer that never came. */
  onRetry?: () => void;
};

/** What stands under the last row: more to come, the end, or nothing found. */
export function ListFooter({ isEndLoading, hasData, onRetry }: Props) {
  const { primary } = useAppTheme().colors;
  if (isEndLoading) return <ActivityIndicator size={24} color={Colors.grey} style={{ margin: 20 }} />;
  if (onRetry)
    return (
      <View style={{ alignItems: 'center', paddingTop: 60, gap: 10 }}>
        <Text style={{ color: Colors.label }}>{strings.errors.listFailed}</Text>
        <DialogButton onPress={onRetry}>{strings.errors.tryAgain}</DialogButton>
      </View>
    );
  if (hasData === false)
    return (
      <View style={{ alignItems: 'center', paddingTop: 60, gap: 20 }}>
        <Logo height={48} color={Colors.MONO_3} />
        <Text style={{ fontSize: 18, fontWeight: '600', color: Colors.label }}>
          {strings.errors.noDataAvailable}
        </Text>
      </View>
    );
  return (
    <View style={{ paddingVertical: 40, opacity: 0.5 }}>
      <Logo height={24} color={primary} />
    </View>
  );
}
