import type { ReactElement } from 'react';
import { SectionList, View } from 'react-native';
import { ActivityIndicator, Dialog, Portal } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { DialogButton } from '#/components/theme/DialogButton';
import { KeyboardAwareDialog } from '#/components/theme/KeyboardAwareDialog';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';

type Props = {
  visible: boolean;
  title: string;
  /** A button beside the title. */
  titleAction?: { text: string; onPress: () => void };
  /** Scrolls along above the users. */
  header: ReactElement;
  sections: { title?: string; data: IssueUser[] }[];
  isLoading: boolean;
  renderUser: (user: IssueUser, place: { isFirst: boolean; isLast: boolean }) => ReactElement;
  onCancel: () => void;
  onConfirm: () => void;
};

/** The frame that both user pickers share. */
export function UserPickerDialog({
  visible,
  title,
  titleAction,
  header,
  sections,
  isLoading,
  renderUser,
  onCancel,
  onConfirm,
}: Props) {
  return (
    <Portal>
      <KeyboardAwareDialog
        visible={visible}
        onDismiss={onCancel}
        style={{ maxHeight: '85%', backgroundColor: Colors.warmerGrey }}
      >
        <View
          style={{
            minHeight: 56,
            flexDirection: 'row',
            alignItems: 'center',
            gap: 10,
            paddingVertical: 8,
            paddingLeft: 20,
            paddingRight: 10,
          }}
        >
          <Text accessibilityRole="header" style={{ flex: 1, fontSize: 20, fontWeight: '700' }}>
            {title}
          </Text>
          {titleAction && <DialogButton onPress={titleAction.onPress}>{titleAction.text}</DialogButton>}
        </View>
        <Dialog.ScrollArea style={{ height: 400, paddingHorizontal: 15, marginBottom: 0 }}>
          <SectionList
            sections={sections}
            keyExtractor={({ id }) => String(id)}
            keyboardShouldPersistTaps="handled"
            stickySectionHeadersEnabled={false}
            ListHeaderComponent={header}
            ListEmptyComponent={
              isLoading ? (
                <ActivityIndicator style={{ margin: 20 }} />
              ) : (
                <Text style={{ margin: 20, textAlign: 'center', color: Colors.gunPowder }}>
                  {strings.errors.noDataAvailable}
                </Text>
              )
            }
            renderSectionHeader={({ section }) =>
              section.title ? (
                <Text style={{ paddingVertical: 10, fontWeight: '700' }}>{section.title}</Text>
              ) : null
            }
            renderItem={({ item, index, section }) =>
              renderUser(item, { isFirst: index === 0, isLast: index === section.data.length - 1 })
            }
          />
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton onPress={onCancel}>{strings.select.cancel}</DialogButton>
          <DialogButton onPress={onConfirm}>{strings.select.confirm}</DialogButton>
        </Dialog.Actions>
      </KeyboardAwareDialog>
    </Portal>
  );
}
