import { ScrollView, useWindowDimensions } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { HtmlRenderer } from './HtmlRenderer';

type Props = {
  visible: boolean;
  close: () => void;
  modalTitle?: string;
  /** HTML. */
  modalContent?: string | null;
};

/** Explains something at length. */
export function CoverageInformationModal({ visible, close, modalTitle, modalContent }: Props) {
  const { height, width } = useWindowDimensions();
  return (
    <Portal>
      <Dialog visible={visible} dismissable={false} onDismiss={close} style={{ height: height * 0.9 }}>
        <Dialog.Title>{modalTitle}</Dialog.Title>
        <Dialog.ScrollArea>
          <ScrollView showsVerticalScrollIndicator={false}>
            <HtmlRenderer
              html={modalContent}
              baseFontStyle={{ color: Colors.grey_2, fontSize: 16, lineHeight: 21 }}
              tagsStyles={{ p: { marginVertical: 10 } }}
              imagesMaxWidth={width - 100}
            />
          </ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton onPress={close}>{strings.modal.ok}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
