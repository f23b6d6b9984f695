import { ScrollView, View } from 'react-native';
import { Icon, IconButton } from 'react-native-paper';
import { Spinner } from '#/components/loading/Spinner';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import type { UploadedFile } from '#/components/media/useUploads';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { files: UploadedFile[]; onRemove: (key: string) => void };

/** The files that go out with the next message. */
export function PendingFiles({ files, onRemove }: Props) {
  if (!files.length) return null;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 10, paddingBottom: 6 }}
    >
      {files.map(({ key, local: { uri, fileName }, isImage, remote }) => (
        <View key={key} style={{ flexDirection: 'row', alignItems: 'center' }}>
          {isImage ? (
            <AuthFastImage
              source={{ uri }}
              style={{ width: 50, height: 50, borderRadius: 5, opacity: 0.5 }}
            />
          ) : (
            <>
              <Icon source="paperclip" size={24} color={Colors.MONO_2} />
              <Text numberOfLines={1} style={{ maxWidth: 120, color: Colors.MONO_2, fontSize: 14 }}>
                {fileName}
              </Text>
            </>
          )}
          {!remote && <Spinner size={16} style={{ marginLeft: 6 }} />}
          <IconButton
            icon="close-circle"
            size={20}
            iconColor={Colors.MONO_2}
            accessibilityLabel={`${strings.common.Remove} ${fileName}`}
            onPress={() => onRemove(key)}
            style={{ margin: 0 }}
          />
        </View>
      ))}
    </ScrollView>
  );
}
