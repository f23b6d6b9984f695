import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { strings } from '#/core/texts/strings';

type Props = {
  /** The server's question as HTML. */
  message?: string | null;
  onSubmit: (isGranted: boolean) => void;
};

/** Asks a tenant whether staff may enter the unit. Only an answer closes it. */
export function UnitEntryPermissionDialog({ message, onSubmit }: Props) {
  const { unitEntryPermission, accept, refuse } = strings.tickets.create;
  return (
    <Portal>
      <Dialog visible dismissable={false} dismissableBackButton={false}>
        <Dialog.Title>{unitEntryPermission}</Dialog.Title>
        <Dialog.Content>
          <HtmlRenderer html={message ?? ''} />
        </Dialog.Content>
        <Dialog.Actions>
          <View style={{ flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' }}>
            <DialogButton onPress={() => onSubmit(true)}>{accept}</DialogButton>
            <DialogButton onPress={() => onSubmit(false)}>{refuse}</DialogButton>
          </View>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
