import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { RightBtn } from '#/components/headers/RightBtn';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { ImageViewerModal } from '#/components/media/ImageViewerModal';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { useToday } from '#/frame/useNow';
import { userSelectors } from '#/frame/user';
import { dragClosesKeyboard } from '#/platform/dragClosesKeyboard';
import { useTicket } from '../useTicket';
import type { ConversationItem } from './conversation';
import { conversationOf, picturesOf } from './conversation';
import { DateTag } from './DateTag';
import { Message } from './Message';
import { MessageInput } from './MessageInput';
import { MuteBtn } from './MuteBtn';
import { hasRating, RatingPanel } from './RatingPanel';
import { TicketLock } from './TicketLock';
import { useStayAtEnd } from './useStayAtEnd';

type Params = { id: number | string; name?: string };

/** The conversation about a ticket, for managers and tenants. */
export default function TicketChatScreen() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const navigation = useNavigation<any>();
  const { name: route, params } = useRoute<RouteProp<Record<string, Params>>>();
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const user = useSelector(userSelectors.getCurrent);
  const isTenant = UserModel.isTenant(user.type);
  const { canCreateTimeEntries, isEnableTimeTracking } = user.profile?.permissions ?? {};
  const canTrackTime = !isTenant && canCreateTimeEntries && isEnableTimeTracking;
  const type = isTenant ? 'FOR_TENANT' : route === 'IssuesPastDetails' ? 'PAST' : 'OPEN';
  // A link holds the id as text.
  const id = Number(params.id);
  const record = useTicket(id, type);
  const { data: ticket, permissions, isLoading, reload } = record;
  const today = useToday();
  const list = useRef<FlashListRef<ConversationItem>>(null);
  const stayAtEnd = useStayAtEnd(list);
  const [openPicture, setOpenPicture] = useState<string | null>(null);

  // One's own message is in sight at once, also from far above.
  const written = ticket?.messagesActivities?.findLast(({ isLocalGenerated }) => isLocalGenerated)?.id;
  useEffect(() => {
    if (written) list.current?.scrollToEnd({ animated: false });
  }, [written]);

  useLayoutEffect(() => {
    if (!ticket) return;
    const title = params.name || ticket.generatedId;
    navigation.setOptions({
      title,
      headerRight: () => (
        <View style={{ flexDirection: 'row' }}>
          {canTrackTime && (
            <RightBtn
              compact
              icon="timer-outline"
              label={strings.teamTime.timeEntryCreate.startATimer}
              didPress={() => NavigationManager.panel.push('TimeEntry', { ticket })}
            />
          )}
          <MuteBtn ticket={ticket} />
          <RightBtn
            compact
            icon="information-outline"
            label={strings.ticketDetail.title}
            didPress={() => NavigationManager.panel.push('IssuesDetails', { id, type, name: title })}
          />
        </View>
      ),
    });
  }, [navigation, ticket]);

  if (!ticket) return <NotLoaded {...record} />;

  const renderItem = ({ item: { day, message } }: { item: ConversationItem }) => {
    if (day) return <DateTag>{strings.ticketChat[day]}</DateTag>;
    if (!message) return <RatingPanel ticket={ticket} user={user} />;
    return (
      <Message
        message={message}
        ticket={ticket}
        type={type}
        user={user}
        permissions={permissions}
        hasActions
        onImagePress={setOpenPicture}
        onDocumentPress={(document) => dispatch(documentsActions.openFile(document, loader))}
      />
    );
  };

  const pictures = picturesOf(ticket);
  const position = pictures.findIndex(({ url }) => url === openPicture);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight - bottom}
      style={{ flex: 1, backgroundColor: 'white' }}
    >
      <View style={{ flex: 1, backgroundColor: 'rgb(241, 241, 244)' }}>
        <FlashList
          ref={list}
          data={conversationOf(ticket, isTenant, hasRating({ ticket, user, permissions }), today)}
          renderItem={renderItem}
          keyExtractor={({ key }) => key}
          getItemType={({ day, message }) => (day ? 'day' : message ? 'message' : 'rating')}
          maintainVisibleContentPosition={{
            startRenderingFromBottom: true,
            autoscrollToBottomThreshold: 0.2,
          }}
          {...stayAtEnd}
          onRefresh={reload}
          refreshing={isLoading}
          {...dragClosesKeyboard}
          keyboardShouldPersistTaps="handled"
        />
      </View>
      <View style={{ paddingBottom: bottom }}>
        {ticket.isPast ? (
          <TicketLock />
        ) : (
          <MessageInput ticket={ticket} user={user} permissions={permissions} />
        )}
      </View>
      <ImageViewerModal
        visible={openPicture !== null}
        imageUrls={position < 0 ? [{ url: openPicture }] : pictures}
        index={Math.max(position, 0)}
        onCancel={() => setOpenPicture(null)}
      />
    </KeyboardAvoidingView>
  );
}
