import { useState } from 'react';
import { FAB } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  label: string;
  choices: { icon: string; label: string; onPress: () => void }[];
};

/** The round button over a list that creates one of several kinds of rows; none without choices. */
export function CreateMenu({ label, choices }: Props) {
  const { primary } = useAppTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FAB.Group
      visible={choices.length > 0}
      open={isOpen}
      onStateChange={({ open }) => setIsOpen(open)}
      icon={isOpen ? 'close' : 'plus'}
      color="white"
      fabStyle={{ backgroundColor: primary }}
      accessibilityLabel={label}
      actions={choices.map((choice) => ({ ...choice, color: primary, labelTextColor: Colors.MONO_1 }))}
    />
  );
}
