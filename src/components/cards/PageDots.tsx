import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';

/** A dot for each page; that of the shown one is dark. */
export function PageDots({ count, page }: { count: number; page: number }) {
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 5, marginTop: 10 }}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={{
            width: 8,
            height: 8,
            borderRadius: 4,
            backgroundColor: index === page ? Colors.governorBay : Colors.MONO_3,
          }}
        />
      ))}
    </View>
  );
}
