import { View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { constants } from '#/core/constants';
import { toDateDisplayFormat } from '#/core/formats';
import type { Document } from '#/core/records/DocumentModel';
import { getStringFromArray } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/dialogs';

const { didOpenFile, didRemoveFile } = constants.callBackType;

type Props<File> = {
  document: File;
  /** Opens the document, or removes it once the user has agreed. */
  callBackHandler?: (action: typeof didOpenFile | typeof didRemoveFile, document: File) => void;
  enableDownload?: boolean;
  enableRemove?: boolean;
  /** Opens the note, the tags and who sees the document. */
  onEdit?: () => void;
  isFirst?: boolean;
  isLast?: boolean;
  /** Stands by itself, with all corners round. */
  isCard?: boolean;
  /** Without margins at the sides. */
  isShort?: boolean;
  isTitleRegular?: boolean;
};

/** A document with its note, its uploader and its tags. */
export function DocumentItem<File extends Partial<Document> & { tags?: string[] }>({
  document,
  callBackHandler,
  enableDownload = true,
  enableRemove,
  onEdit,
  isFirst,
  isLast,
  isCard,
  isShort,
  isTitleRegular,
}: Props<File>) {
  const { primary } = useAppTheme().colors;
  const { fileName, documentComment, addedDate, uploadedUserName, tags } = document;
  const texts = strings.documents;
  const [top, bottom] = [isCard || isFirst ? 5 : 0, isCard || isLast ? 5 : 0];
  const title = isTitleRegular
    ? { color: Colors.label }
    : { fontSize: 18, fontWeight: '700', color: primary };
  const small = { fontSize: 14, color: Colors.label };
  const bold = { ...small, fontWeight: '700' } as const;

  const askToRemove = () =>
    showAlert(texts.removeFileConfirmation, '', [
      { text: strings.modal.cancel, style: 'cancel' },
      { text: strings.modal.ok, onPress: () => callBackHandler?.(didRemoveFile, document) },
    ]);
  const button = (icon: string, label: string, onPress: () => void) => (
    <IconBtn
      icon={icon}
      label={`${label} ${fileName ?? ''}`}
      size={22}
      color={primary}
      disabled={!callBackHandler}
      onPress={onPress}
    />
  );

  return (
    <>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          marginHorizontal: isShort ? 0 : 10,
          paddingVertical: 8,
          paddingLeft: isShort ? 0 : 20,
          borderTopLeftRadius: top,
          borderTopRightRadius: top,
          borderBottomLeftRadius: bottom,
          borderBottomRightRadius: bottom,
          backgroundColor: 'white',
        }}
      >
        <View style={{ flex: 1 }}>
          {!!fileName && <Text style={title as object}>{fileName}</Text>}
          {!!documentComment && <Text style={{ fontStyle: 'italic' }}>{documentComment}</Text>}
          {!!(addedDate || uploadedUserName) && (
            <Text style={small}>
              {texts.uploaded}
              <Text style={bold}>{toDateDisplayFormat(addedDate, 'LL')}</Text>
              {!!uploadedUserName && (
                <>
                  {texts.by}
                  <Text style={bold}>{uploadedUserName}</Text>
                </>
              )}
            </Text>
          )}
          {!!tags?.length && (
            <Text style={small}>
              {`${strings.tags.tags} `}
              <Text style={bold}>{getStringFromArray(tags)}</Text>
            </Text>
          )}
        </View>
        {enableDownload &&
          button('download', strings.card.download, () => callBackHandler?.(didOpenFile, document))}
        {enableRemove && button('trash-can-outline', strings.common.Remove, askToRemove)}
        {onEdit && button('pencil', strings.common.edit, onEdit)}
      </View>
      {!isLast && !isCard && <Separator />}
    </>
  );
}
