import type { FlashListRef } from '@shopify/flash-list';
import { orderBy } from 'es-toolkit';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { List } from '#/components/lists/List';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { ImageViewerModal } from '#/components/media/ImageViewerModal';
import { LineTabs } from '#/components/switches/LineTabs';
import { Colors } from '#/components/theme/Colors';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import type { AuthorType } from '../Issue';
import { TicketService } from '../TicketService';
import { Message } from './Message';
import { ReadStatusHeader } from './ReadStatusHeader';
import { ReceiptRow } from './ReceiptRow';
import type { Receipt } from './receipts';
import { receiptsOf } from './receipts';
import { SwipeArea } from './SwipeArea';
import { useMessage } from './useMessage';

/** One message of a ticket, and who has read it. */
export default function MessageDetailScreen() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit } = useSubmit();
  const { height } = useWindowDimensions();
  const user = useSelector(userSelectors.getCurrent);
  const { ticket: record, message, type } = useMessage();
  const [tab, setTab] = useState<AuthorType>('Manager');
  const [search, setSearch] = useState('');
  const [openPicture, setOpenPicture] = useState<string | null>(null);
  const list = useRef<FlashListRef<Receipt>>(null);
  const messageHeight = useRef(0);

  const select = (next: AuthorType) => {
    setTab(next);
    setSearch('');
  };

  const { data: ticket, permissions } = record;
  if (!ticket || !message) return <NotLoaded {...record} />;

  const { employees, tenants, searchEmployees, searchTenants, ...texts } = strings.messages;
  const receipts = receiptsOf(message, ticket);
  const hasTenants = message.visibleForTenants && receipts.some(({ userType }) => userType === 'Tenant');
  const tabs = [
    { value: 'Manager' as AuthorType, name: employees },
    { value: 'Tenant' as AuthorType, name: tenants },
  ].slice(0, hasTenants ? 2 : 1);
  const selected = hasTenants ? tab : 'Manager';
  const canHide = !message.isSystemGenerated && message.visibleForTenants && Number(message.id) > 0;

  const swap = () => select(selected === 'Manager' ? 'Tenant' : 'Manager');
  const ofTab = receipts.filter(({ userType }) => userType === selected);
  const shown = orderBy(
    ofTab.filter(({ userName }) => matches(search, userName ?? '')),
    [({ readDate }) => (readDate ? Date.parse(readDate) : Infinity)],
    ['asc'],
  );

  return (
    <>
      <List
        ref={list}
        data={shown}
        keyExtractor={({ userId }) => String(userId)}
        ListHeaderComponent={
          <>
            <Message
              message={message}
              ticket={ticket}
              type={type}
              user={user}
              permissions={permissions}
              showCreatorName
              onImagePress={setOpenPicture}
              onDocumentPress={(document) => dispatch(documentsActions.openFile(document, loader))}
              onLayout={({ nativeEvent }) => {
                messageHeight.current = nativeEvent.layout.height;
              }}
            />
            <SwipeArea onSwipe={swap}>
              <View style={styles.head}>
                <LineTabs tabs={tabs} selected={selected} onSelect={select} />
                <ReadStatusHeader
                  message={message}
                  receipts={ofTab}
                  shown={shown}
                  search={search}
                  onSearch={setSearch}
                  placeholder={selected === 'Tenant' ? searchTenants : searchEmployees}
                  onSearchFocus={() => list.current?.scrollToOffset({ offset: messageHeight.current })}
                />
              </View>
            </SwipeArea>
          </>
        }
        renderItem={({ item }) => (
          <SwipeArea onSwipe={swap}>
            <ReceiptRow {...item} />
          </SwipeArea>
        )}
        ListFooterComponent={
          // So tall that the search can move to the top, above the keyboard.
          <View style={{ minHeight: Math.max(0, height - 260 - shown.length * 59), marginHorizontal: 10 }}>
            <View style={styles.end} />
            {canHide && (
              <OutlineButton
                title={texts.hideMessageFromTenants}
                titleColor={Colors.red}
                borderColor={Colors.red}
                onPress={() =>
                  submit(() => TicketService.hideMessageFromTenants(ticket.id, message.id!), {
                    success: texts.hideMessageFromTenantsSuccess,
                  })
                }
              />
            )}
          </View>
        }
      />
      <ImageViewerModal
        visible={openPicture !== null}
        imageUrls={[{ url: openPicture }]}
        onCancel={() => setOpenPicture(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingTop: 5,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: 'white',
  },
  end: {
    height: 10,
    marginBottom: 10,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'white',
  },
});
