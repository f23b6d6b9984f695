import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { List } from '#/components/lists/List';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { useAnswer } from '#/frame/useAnswer';
import { useSubmit } from '#/frame/useSubmit';
import { downloadFile } from '#/network/files';
import type { QueuedExport } from '../queuedExports';
import { fetchExportedFile, fetchQueuedExports } from '../queuedExports';
import { QueuedExportItem } from './QueuedExportItem';

/** The files that the server makes for the user, newest state at every visit. */
export default function QueuedExports() {
  const isVisible = useIsFocused();
  const exports = useAnswer(fetchQueuedExports, { about: isVisible ? '' : null });
  const { submit, isBusy } = useSubmit();
  const [fetched, setFetched] = useState<number>();
  if (!exports.answer) return <NotLoaded {...exports} />;

  const fetchFile = (item: QueuedExport) => {
    setFetched(item.id);
    submit(async () => downloadFile(await fetchExportedFile(item)));
  };
  const list = exports.answer.list ?? [];
  return (
    <List
      isCardItem
      data={list}
      extraData={[isBusy, fetched]}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={<View style={{ height: 10 }} />}
      ListFooterComponent={<ListFooter hasData={list.length > 0} />}
      renderItem={({ item }) => (
        <QueuedExportItem
          item={item}
          isBusy={isBusy && item.id === fetched}
          onDownload={() => fetchFile(item)}
        />
      )}
    />
  );
}
