import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** Heads the messages of a day. */
export function DateTag({ children }: { children: string }) {
  const line = <View style={{ width: 40, height: 1, backgroundColor: Colors.MONO_3 }} />;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: 8,
        paddingVertical: 10,
      }}
    >
      {line}
      <Text
        style={{
          paddingHorizontal: 8,
          borderRadius: 4,
          overflow: 'hidden',
          backgroundColor: Colors.MONO_2,
          color: 'white',
          fontSize: 12,
        }}
      >
        {children}
      </Text>
      {line}
    </View>
  );
}
