import { Option } from '#/components/media/Option';
import { SelectPicker } from '#/components/media/SelectPicker';
import { strings } from '#/core/texts/strings';

type Props = {
  isVisible: boolean;
  onCancel: () => void;
  canUploadImage?: boolean;
  canUploadDocument?: boolean;
  canUseTemplate?: boolean;
  onSelectImage: () => void;
  onSelectAttachment: () => void;
  onInsertTemplate: () => void;
};

/** What else can go into a message than typed text. */
export function TextPlusModal({
  isVisible,
  onCancel,
  canUploadImage,
  canUploadDocument,
  canUseTemplate,
  onSelectImage,
  onSelectAttachment,
  onInsertTemplate,
}: Props) {
  const { uploadAnImage, attachAFile, messageTemplate } = strings.messages;
  const choose = (action: () => void) => () => {
    action();
    onCancel();
  };
  return (
    <SelectPicker visible={isVisible} onDismiss={onCancel} notShowTitle notShowActions>
      {canUploadImage && (
        <Option source="image-outline" onPress={choose(onSelectImage)}>
          {uploadAnImage}
        </Option>
      )}
      {canUploadDocument && (
        <Option source="paperclip" onPress={choose(onSelectAttachment)}>
          {attachAFile}
        </Option>
      )}
      {canUseTemplate && (
        <Option source="message-text-outline" onPress={choose(onInsertTemplate)}>
          {messageTemplate}
        </Option>
      )}
    </SelectPicker>
  );
}
