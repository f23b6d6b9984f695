import { useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useDispatch, useSelector } from 'react-redux';
import { LineTabs } from '#/components/chat/LineTabs';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { ImageViewerModal } from '#/components/media/ImageViewerModal';
import { Colors } from '#/components/theme/Colors';
import { OutlineButton } from '#/components/theme/OutlineButton';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import type { AuthorType } from '../Issue';
import { TicketService } from '../TicketService';
import { Message } from './Message';
import { ReadStatusList } from './ReadStatusList';
import { receiptsOf } from './receipts';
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
  const [openPicture, setOpenPicture] = useState<string | null>(null);
  const scroller = useRef<ScrollView>(null);
  const messageHeight = useRef(0);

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

  const swipe = Gesture.Fling()
    .direction(Directions.LEFT | Directions.RIGHT)
    .runOnJS(true)
    .onStart(() => setTab(selected === 'Manager' ? 'Tenant' : 'Manager'));

  return (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: 'rgb(241, 241, 244)' }}
    >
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
      <GestureDetector gesture={swipe}>
        {/* So tall that the search can move to the top, above the keyboard. */}
        <View style={{ minHeight: height - 87, padding: 10 }}>
          <View style={{ paddingTop: 5, borderRadius: 10, backgroundColor: 'white' }}>
            <LineTabs tabs={tabs} selected={selected} onSelect={setTab} />
            <ReadStatusList
              key={selected}
              message={message}
              receipts={receipts.filter(({ userType }) => userType === selected)}
              placeholder={selected === 'Tenant' ? searchTenants : searchEmployees}
              onSearchFocus={() => scroller.current?.scrollTo({ y: messageHeight.current })}
            />
          </View>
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
      </GestureDetector>
      <ImageViewerModal
        visible={openPicture !== null}
        imageUrls={[{ url: openPicture }]}
        onCancel={() => setOpenPicture(null)}
      />
    </ScrollView>
  );
}
