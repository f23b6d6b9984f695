import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { onBackPress } from '#/platform/backPress';
import { CreateButton } from './CreateButton';

type Props = {
  label: string;
  choices: { icon: string; label: string; onPress: () => void }[];
};

/** The round button over a list that creates one of several kinds of rows; none without choices. */
export function CreateMenu({ label, choices }: Props) {
  const { primary } = useAppTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  useEffect(() => {
    if (!isOpen) return;
    return onBackPress(() => {
      close();
      return true;
    });
  }, [isOpen]);

  if (!choices.length) return null;
  if (!isOpen) return <CreateButton label={label} onPress={() => setIsOpen(true)} />;
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable
        testID="create-menu-backdrop"
        aria-hidden
        focusable={false}
        onPress={close}
        style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(0, 0, 0, 0.5)' }]}
      />
      <View style={{ position: 'absolute', right: 24, bottom: 112, alignItems: 'flex-end', gap: 16 }}>
        {choices.map((choice) => (
          <TouchableRipple
            key={choice.label}
            role="button"
            onPress={() => {
              close();
              choice.onPress();
            }}
          >
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
              <Text style={styles.label}>{choice.label}</Text>
              <View style={styles.disc}>
                <Icon source={choice.icon} size={24} color={primary} />
              </View>
            </View>
          </TouchableRipple>
        ))}
      </View>
      <CreateButton icon="close" label={strings.common.Close} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
