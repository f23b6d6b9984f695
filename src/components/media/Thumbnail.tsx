import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { DownloadFileBtn } from './DownloadFileBtn';
import { RemoveImageBtn } from './RemoveImageBtn';

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  isFeatured?: boolean;
  enableRemove?: boolean;
  onRemove?: () => void;
  enableDownload?: boolean;
  onDownload?: () => void;
  isUploading?: boolean;
  fileName?: string | null;
  /** What a screen reader says; the file's name when absent. */
  label?: string;
};

const MAX_NAME = 12;

/** The tile of a picture or file in a strip. */
export function Thumbnail({
  children,
  onPress,
  disabled,
  isFeatured,
  enableRemove,
  onRemove,
  enableDownload,
  onDownload,
  isUploading,
  fileName,
  label = fileName ?? undefined,
}: Props) {
  return (
    <View style={{ marginVertical: 8, marginRight: 16, width: 100, opacity: isUploading ? 0.2 : 1 }}>
      <View>
        <TouchableRipple
          role="button"
          accessibilityLabel={label}
          disabled={disabled || !onPress}
          onPress={onPress}
          style={{
            width: 100,
            height: 100,
            alignItems: 'center',
            justifyContent: 'center',
            overflow: 'hidden',
            borderRadius: 5,
            backgroundColor: Colors.MONO_4,
          }}
        >
          <View style={{ width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' }}>
            {children}
          </View>
        </TouchableRipple>
        {isFeatured && (
          <View style={{ position: 'absolute', top: 2, right: 2 }}>
            <Icon source="star" size={22} color={Colors.star} />
          </View>
        )}
        {enableDownload && (
          <DownloadFileBtn onDownload={onDownload} style={{ position: 'absolute', bottom: 2, right: 40 }} />
        )}
        {enableRemove && (
          <RemoveImageBtn onRemove={onRemove} style={{ position: 'absolute', bottom: 2, right: 2 }} />
        )}
      </View>
      {!!fileName && (
        <Text style={{ fontSize: 12, color: Colors.label }}>
          {fileName.length < MAX_NAME ? fileName : `${fileName.slice(0, MAX_NAME)}...`}
        </Text>
      )}
    </View>
  );
}
