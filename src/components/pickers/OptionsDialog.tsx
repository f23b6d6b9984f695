import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Dialog, Portal } from 'react-native-paper';
import type { CheckListProps } from '#/components/pickers/CheckList';
import { CheckList } from '#/components/pickers/CheckList';
import { SearchBar } from '#/components/pickers/SearchBar';
import { Colors } from '#/components/theme/Colors';
import { DialogButton } from '#/components/theme/DialogButton';
import { LoadingIndicator } from '#/components/theme/LoadingIndicator';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = Omit<CheckListProps, 'header' | 'style'> & {
  visible: boolean;
  title?: string;
  /** A button beside the title. */
  titleAction?: { text: string; onPress: () => void } | null;
  /** The text in the search bar; without it there is none. */
  search?: string;
  onSearch?: ComponentProps<typeof SearchBar>['callBackHandler'];
  isLoading?: boolean;
  /** Names a button that closes the dialog and calls `createFunction`. */
  createTitle?: string | null | false;
  createFunction?: () => void;
  onDismiss: () => void;
  onConfirm: () => void;
  /** False: a tap outside changes nothing. */
  dismissable?: boolean;
};

/** The dialog around choices with ticks: a title, a search, the rows, "Cancel" and "Confirm". */
export function OptionsDialog({
  visible,
  title,
  titleAction,
  search,
  onSearch,
  isLoading,
  createTitle,
  createFunction,
  onDismiss,
  onConfirm,
  dismissable = true,
  ...list
}: Props) {
  const { height } = useWindowDimensions();
  return (
    <Portal>
      <Dialog
        visible={visible}
        dismissable={dismissable}
        onDismiss={onDismiss}
        style={{ height: height * 0.8, backgroundColor: Colors.warmerGrey }}
      >
        <View
          style={{
            minHeight: 56,
            flexDirection: 'row',
            alignItems: 'center',
            paddingLeft: 20,
            paddingRight: 10,
          }}
        >
          <Text accessibilityRole="header" style={{ flex: 1, fontSize: 20, fontWeight: '700' }}>
            {title}
          </Text>
          {titleAction && <DialogButton onPress={titleAction.onPress}>{titleAction.text}</DialogButton>}
        </View>
        <Dialog.ScrollArea style={{ paddingHorizontal: 20, marginBottom: 0 }}>
          <CheckList
            {...list}
            header={
              search === undefined ? undefined : (
                <>
                  <SearchBar search={search} callBackHandler={onSearch} />
                  {isLoading && <LoadingIndicator />}
                </>
              )
            }
          />
        </Dialog.ScrollArea>
        <Dialog.Actions>
          {!!createTitle && (
            <View style={{ flex: 1, alignItems: 'flex-start' }}>
              <DialogButton
                onPress={() => {
                  onDismiss();
                  createFunction?.();
                }}
              >
                {createTitle}
              </DialogButton>
            </View>
          )}
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
          <DialogButton onPress={onConfirm}>{strings.select.confirm}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
