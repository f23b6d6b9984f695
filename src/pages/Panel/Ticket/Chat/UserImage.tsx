import type { StyleProp, ViewStyle } from 'react-native';
import { Avatar } from '#/components/chat/Avatar';
import { Colors } from '#/components/theme/Colors';
import { UserModel } from '#/core/records/UserModel';
import type { IssueMessage } from '../Issue';
import type { IssueUser } from '../IssueUser';
import type { MessageProps } from './MessageProps';
import { UserPopover } from './UserPopover';

type Props = Pick<MessageProps, 'message' | 'user' | 'permissions'> & {
  issueUsers?: IssueUser[];
  style?: StyleProp<ViewStyle>;
};

/** Employees are blue, other employees grey to each other; tenants are green. */
function backgroundOf({ creatorType, creatorId }: IssueMessage, user: Props['user']) {
  if (creatorType === 'Tenant') return Colors.mountainMeadow;
  if (creatorType !== 'Manager') return Colors.blueHaze;
  return creatorId === user.id || UserModel.isTenant(user.type) ? Colors.governorBay : Colors.MONO_2;
}

/** The author's initials. A touch tells what the viewer may know about the author. */
export function UserImage({ style, ...props }: Props) {
  const { creatorName, creatorType } = props.message;
  const isKnown = creatorType === 'Tenant' || creatorType === 'Manager';
  return (
    <Avatar
      name={creatorName}
      backgroundColor={backgroundOf(props.message, props.user)}
      color={isKnown ? 'white' : Colors.gunPowder}
      style={style}
    >
      {(close) => <UserPopover {...props} onDismiss={close} />}
    </Avatar>
  );
}
