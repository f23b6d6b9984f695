import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';

/** A dot for each page; that of the shown one is dark. */
export function PageDots({ count, page }: { count: number; page: number }) {
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 5, marginTop: 6, marginBottom: 2 }}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={{
            width: 6,
            height: 6,
            borderRadius: 3,
            backgroundColor: index === page ? Colors.governorBay : Colors.MONO_3,
          }}
        />
      ))}
    </View>
  );
}
