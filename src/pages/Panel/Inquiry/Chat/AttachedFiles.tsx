import { partition } from 'es-toolkit';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { DocumentMessage } from '#/components/chat/DocumentMessage';
import { AlertLabel } from '#/components/labels/AlertLabel';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { ImageViewerModal } from '#/components/media/ImageViewerModal';
import { HtmlText } from '#/components/richText/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { useLoader } from '#/frame/loader';
import type { Activity, ActivityFile } from '../Activity';

const isImage = ({ fileExtension }: ActivityFile) => /^\.(png|jpe?g|gif)$/i.test(fileExtension);
const isDeleted = ({ fileId }: ActivityFile) => fileId === 'deleted';

const Deleted = ({ text, fileName }: { text: string; fileName: string }) => (
  <AlertLabel
    text={
      <Text>
        {`${text} `}
        <Text style={{ color: Colors.MONO_2 }}>{fileName}</Text>
      </Text>
    }
  />
);

/** The files that came with a message, pictures first. */
export function AttachedFiles({ activity }: { activity: Activity }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const [openPicture, setOpenPicture] = useState<ActivityFile | null>(null);
  const [images, documents] = partition(activity.fileList ?? [], isImage);
  const pictures = images.filter((file) => !isDeleted(file));
  const { imageDeleted, documentDeleted } = strings.inquiry.chat;

  return (
    <View style={{ gap: 8 }}>
      <HtmlText>{activity.activityContent}</HtmlText>
      {images.map((file, index) => (
        <View key={index}>
          {isDeleted(file) ? (
            <Deleted text={imageDeleted} fileName={file.fileName} />
          ) : (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={file.fileName}
              onPress={() => setOpenPicture(file)}
            >
              <AuthFastImage
                source={{ uri: file.url }}
                resizeMode="contain"
                style={{ width: 180, height: 160, borderRadius: 5, backgroundColor: 'white' }}
              />
            </TouchableOpacity>
          )}
          <Text>{file.fileName}</Text>
        </View>
      ))}
      {documents.map((file, index) =>
        isDeleted(file) ? (
          <Deleted key={index} text={documentDeleted} fileName={file.fileName} />
        ) : (
          <DocumentMessage
            key={index}
            fileName={file.fileName}
            onPress={() => dispatch(documentsActions.downloadFileByUrl(file.url, file.fileName, loader))}
          />
        ),
      )}
      <ImageViewerModal
        visible={!!openPicture}
        imageUrls={pictures}
        index={openPicture ? pictures.indexOf(openPicture) : 0}
        onCancel={() => setOpenPicture(null)}
      />
    </View>
  );
}
