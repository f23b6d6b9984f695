import type { ReactNode } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { pressed } from '#/components/buttons/pressed';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { ImagePicker } from '#/components/media/ImagePicker';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { Pictures } from './usePictures';

/** All pictures of a unit, small: a tap shows one large. The camera at the end adds one. */
export function PictureStrip({ all, index, choose, add, canAdd }: Pictures & { canAdd: boolean }) {
  return (
    <View style={{ flexDirection: 'row', gap: 8, padding: 12 }}>
      {all.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ flexGrow: 0 }}
          contentContainerStyle={{ gap: 8 }}
        >
          {all.map(({ id, url, previewUrl }, place) => (
            <Tile
              key={id}
              label={`${place + 1} / ${all.length}`}
              isSelected={place === index}
              onPress={() => choose(id)}
            >
              <AuthFastImage source={{ uri: previewUrl || url }} style={{ width: '100%', height: '100%' }} />
            </Tile>
          ))}
        </ScrollView>
      )}
      {canAdd && (
        <ImagePicker allowVideo={false} onSelected={add}>
          {(start) => (
            <Tile label={strings.unitDetail.pictures.add} onPress={start}>
              <Icon source="camera-plus-outline" size={22} color={Colors.MONO_1} />
            </Tile>
          )}
        </ImagePicker>
      )}
    </View>
  );
}

type Props = { label: string; isSelected?: boolean; onPress: () => void; children: ReactNode };

const Tile = ({ label, isSelected, onPress, children }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    {...(isSelected !== undefined && pressed(isSelected))}
    onPress={onPress}
    style={{
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 5,
      borderWidth: isSelected ? 3 : 1,
      borderColor: 'white',
      backgroundColor: Colors.MONO_4,
    }}
  >
    {children}
  </TouchableOpacity>
);
