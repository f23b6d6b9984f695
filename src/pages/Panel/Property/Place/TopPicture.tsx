import type { ReactNode } from 'react';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { ImageViewerModal } from '#/components/media/ImageViewerModal';
import { Colors } from '#/components/theme/Colors';

type Props = {
  /**
   * All pictures of the record; missing while it loads. A tap shows them over the whole screen, at first the
   * one that shows here.
   */
  urls?: string[];
  index?: number;
  /** What a screen reader says. */
  label: string;
  /** Stands over the lower edge. */
  children?: ReactNode;
};

/** The picture at the top of a `CollapsingPage`. */
export function TopPicture({ urls, index = 0, label, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const url = urls?.[index];
  return (
    <View style={{ height: 300, backgroundColor: Colors.MONO_3 }}>
      {url ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label}
          activeOpacity={0.9}
          style={{ flex: 1 }}
          onPress={() => setIsOpen(true)}
        >
          <AuthFastImage source={{ uri: url }} style={{ width: '100%', height: '100%' }} />
        </TouchableOpacity>
      ) : (
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          {urls && <Icon source="image-off-outline" size={72} color="white" />}
        </View>
      )}
      <View style={{ position: 'absolute', left: 0, right: 0, bottom: 0 }}>{children}</View>
      <ImageViewerModal
        visible={isOpen}
        imageUrls={(urls ?? []).map((one) => ({ url: one }))}
        index={index}
        onCancel={() => setIsOpen(false)}
      />
    </View>
  );
}
