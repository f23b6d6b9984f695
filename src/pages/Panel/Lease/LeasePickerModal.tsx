/*
 * Offers the leases in a dialog with a search field and a paged list, and hands the picked one to
 * the caller. Rows come from `usePagedList`, which gets a search text only when the search is
 * submitted. A pick, the cancel button and the dialog's own dismissal all end in `onDismiss`. The
 * caller owns `visible`, so the dialog stays open until the caller changes it.
 */
import { useState } from 'react';
import { Portal } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { SearchBar } from '#/components/inputs/SearchBar';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { usePagedList } from '#/components/lists/usePagedList';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import type { LeaseRow } from './Lease';
import { Lease } from './Lease';
import { LeasePickerItem } from './LeasePickerItem';

type Props = {
  visible: boolean;
  onValueChange: (lease: { id: number; name: string }) => void;
  onDismiss: () => void;
};

/**
 * Made once for the module, so each render passes the same object to `usePagedList` instead of
 * what would look like a new service.
 */
const service = new DataService<LeaseRow>(Lease);

/** Asks for one lease. List and search stay as they were until the next opening. */
export function LeasePickerModal({ visible, onValueChange, onDismiss }: Props) {
  const isConnected = useSelector(globalSelectors.isConnected);
  // The list and the search text live in this component, not inside the dialog. They survive
  // closing as long as the parent keeps the modal mounted and merely switches `visible`.
  const list = usePagedList({ service, isConnected });
  const [search, setSearch] = useState('');

  return (
    <Portal>
      <Dialog visible={visible} onDismiss={onDismiss} style={{ height: '80%' }}>
        <Dialog.Title>{strings.leasePicker.title}</Dialog.Title>
        <SearchBar
          search={search}
          callBackHandler={(type, text) => {
            // Any callback type but the submit is taken as new text for the field. Typing four
            // letters thus updates the field without touching the list, and the submit then passes
            // the text on.
            if (type === constants.callBackType.didSearchSubmitted) list.submit(text, []);
            else setSearch(text);
          }}
          containerStyle={{ paddingHorizontal: 10 }}
        />
        <List
          data={list.rows}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <LeasePickerItem
              item={item}
              isFirst={index === 0}
              isLast={index === list.rows.length - 1}
              onPick={(lease) => {
                // The choice goes out before the dismissal, so the caller has the lease by the
                // time it is asked to hide the dialog.
                onValueChange(lease);
                onDismiss();
              }}
            />
          )}
          ListFooterComponent={
            <ListFooter isEndLoading={list.isLoading} hasData={list.rows.length > 0} onRetry={list.retry} />
          }
        />
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
