import { Pressable } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';

type Props = { person: IssueUser; isRemoving: boolean; onPress: () => void };

/** Adds a person, or takes one away; the second of two quick taps doesn't undo the first. */
export function PersonButton({ person, isRemoving, onPress }: Props) {
  const { primary } = useAppTheme().colors;
  const { add, remove } = strings.ticketDetailRecipient.row;
  const text = isRemoving ? remove : add;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${text} ${person.name}`}
      onPress={useTap(onPress)}
      style={{ minHeight: 50, justifyContent: 'center', paddingHorizontal: 15 }}
    >
      <Text style={{ color: isRemoving ? Colors.red : primary }}>{text}</Text>
    </Pressable>
  );
}
