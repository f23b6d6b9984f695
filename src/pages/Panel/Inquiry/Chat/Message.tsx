import { useWindowDimensions, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Avatar } from '#/components/chat/Avatar';
import { MessageBubble } from '#/components/chat/MessageBubble';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateTimeText } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { Activity } from '../Activity';
import { AttachedFiles } from './AttachedFiles';
import { LinkedTour } from './LinkedTour';

/** The headings of what shows in the conversation, by their texts; messages of employees have none. */
const titles: Record<string, string | null> = {
  NewInquiryConversation: 'newInquiryConversation',
  InternalMessage: null,
  NewInquiryMessage: null,
  ShowingMessage: 'messageEventType-ShowingMessage',
  AutoResponse: 'messageEventType-AutoResponse',
  ShowingCancelled: 'messageEventType-ShowingCancelled',
  DocumentUploaded: 'messageEventType-Document',
  AttachmentsAdded: 'messageEventType-Attachments',
  ShowingCreated: 'messageEventType-ShowingCreated',
};

/** One entry of the conversation: the lead contact's at the left, the company's at the right. */
export function Message({ activity }: { activity: Activity }) {
  const { width } = useWindowDimensions();
  const { activityType, activityContent, creatorType, creatorName, isVisibleToLeadContact } = activity;
  const isIn = !!creatorType && !['Employee', 'Other'].includes(creatorType);
  const role = !creatorType || creatorType === 'Employee' ? strings.common.employee : strings.showing.lead;
  const title = titles[activityType];
  const hasFiles = ['DocumentUploaded', 'AttachmentsAdded'].includes(activityType);
  const { visibleToEmployee, visibleToEmployeeAndLead } = strings.inquiry.chat;
  const small = { fontSize: 12, textAlign: 'right', color: Colors.MONO_2 } as const;

  return (
    <View
      style={{
        flexDirection: isIn ? 'row' : 'row-reverse',
        gap: 8,
        paddingHorizontal: 10,
        paddingVertical: 8,
      }}
    >
      <Avatar name={creatorName} backgroundColor={isIn ? Colors.mountainMeadow : Colors.MONO_2}>
        {() => (
          <View style={{ gap: 6, paddingHorizontal: 16, paddingVertical: 6 }}>
            <Text style={{ fontSize: 18, fontWeight: '700' }}>{creatorName}</Text>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
              <Icon source="account" size={18} color={Colors.MONO_2} />
              <Text>{role}</Text>
            </View>
          </View>
        )}
      </Avatar>
      <View style={{ flexShrink: 1, maxWidth: width * 0.75, gap: 4 }}>
        {title !== undefined && (
          <MessageBubble
            look={isVisibleToLeadContact ? 'shared' : 'internal'}
            isInMessage={isIn}
            isWhole={activityType === 'NewInquiryConversation'}
            title={title && getText(`inquiry.chat.${title}`)}
            text={hasFiles ? null : activityContent}
          >
            {hasFiles && <AttachedFiles activity={activity} />}
            {activityType === 'ShowingCreated' && <LinkedTour activity={activity} />}
          </MessageBubble>
        )}
        <View>
          <Text style={[small, { color: Colors.gunPowder }]}>{toDateTimeText(activity.timeSubmitted)}</Text>
          <Text style={small}>
            {`${strings.messages.sentBy} ${creatorName || strings.common.employee} (${role})`}
          </Text>
          <Text style={small}>{isVisibleToLeadContact ? visibleToEmployeeAndLead : visibleToEmployee}</Text>
        </View>
      </View>
    </View>
  );
}
