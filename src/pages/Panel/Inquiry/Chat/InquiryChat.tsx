import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { RightBtn } from '#/components/headers/RightBtn';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import { userSelectors } from '#/frame/user';
import { dragClosesKeyboard } from '#/platform/dragClosesKeyboard';
import type { Activity } from '../Activity';
import type { InquiryJson } from '../Inquiry';
import { Inquiry } from '../Inquiry';
import type { InquiryMessage } from '../InquiryService';
import { InquiryService } from '../InquiryService';
import { inquiries } from '../inquirySlices';
import { Message } from './Message';
import { MessageInput } from './MessageInput';

/** The conversation with a lead contact about one inquiry. */
export default function InquiryChat({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const navigation = useNavigation<any>();
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const { profile } = useSelector(userSelectors.getCurrent);
  const record = useRecord<InquiryJson>(new DataService(Inquiry), id);
  const conversation = useRef<ScrollViewInstance>(null);
  /** How often the conversation has yet to grow by what was sent: its text at once, then its files. */
  const growths = useRef(0);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <RightBtn
          compact
          icon="information-outline"
          label={strings.inquiryDetail.title}
          didPress={() => NavigationManager.panel.push('InquiryDetails', { id })}
        />
      ),
    });
  }, [navigation, id]);

  const inquiry = record.data;
  if (!inquiry) return <NotLoaded {...record} />;
  const activities = inquiry.inquiryActivities;
  if (!activities) return null;

  const send = async (message: InquiryMessage) => {
    await InquiryService.createMessage(id, { ...message, leadContactEmail: inquiry.primaryEmail });
    growths.current = message.attachmentsTemporaryIds.length ? 2 : 1;
    conversation.current?.scrollToEnd();
    dispatch(inquiries.actions.reload());
    // The server's conversation may take its time. Nobody is to write again meanwhile.
    const own: Activity = {
      activityType: 'NewInquiryMessage',
      activityContent: message.messageContents,
      isVisibleToLeadContact: message.isNotifyLeadContact,
      creatorName: profile?.name,
      timeSubmitted: new Date().toISOString(),
    };
    await record.change(({ inquiryActivities }) =>
      // What has come meanwhile may hold it.
      inquiryActivities?.length === activities.length ? { inquiryActivities: [...activities, own] } : {},
    );
    await record.reload();
  };

  const showNewest = () => {
    // Whoever reads above stays there when a long text opens.
    if (!growths.current) return;
    growths.current--;
    conversation.current?.scrollToEnd();
  };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight - bottom}
      style={{ flex: 1, backgroundColor: 'white' }}
    >
      <ScrollView
        ref={conversation}
        onContentSizeChange={showNewest}
        {...dragClosesKeyboard}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{ flex: 1, backgroundColor: 'rgb(241, 241, 244)' }}
        contentContainerStyle={{ paddingVertical: 10 }}
      >
        {activities.map((activity, index) => (
          <Message key={index} activity={activity} />
        ))}
      </ScrollView>
      <View style={{ paddingBottom: bottom }}>
        <MessageInput inquiry={inquiry} send={send} />
      </View>
    </KeyboardAvoidingView>
  );
}
