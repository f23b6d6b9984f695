import { Button } from 'react-native-paper';
import { Spinner } from '#/components/theme/Spinner';

type Props = { title: string; color: string; isSaving: boolean; onPress: () => void };

/** Adds to the list that it stands above. */
export function HeaderButton({ title, color, isSaving, onPress }: Props) {
  return (
    <Button
      mode="outlined"
      // The sign that a change is being saved takes no room, so that the list stays where it is.
      icon={isSaving ? () => <Spinner size={18} color={color} /> : 'plus'}
      uppercase={false}
      textColor={color}
      onPress={onPress}
      style={{ margin: 10, borderColor: color, backgroundColor: 'white' }}
      labelStyle={{ fontSize: 16, letterSpacing: 0 }}
    >
      {title}
    </Button>
  );
}
