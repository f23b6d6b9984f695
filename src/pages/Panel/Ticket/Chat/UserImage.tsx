import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity, useWindowDimensions } from 'react-native';
import { Menu } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { UserModel } from '#/core/records/UserModel';
import type { IssueMessage } from '../Issue';
import type { IssueUser } from '../IssueUser';
import { avatarStyle } from './avatarStyle';
import type { MessageProps } from './MessageProps';
import { UserPopover } from './UserPopover';

type Props = Pick<MessageProps, 'message' | 'user' | 'permissions'> & {
  issueUsers?: IssueUser[];
  style?: StyleProp<ViewStyle>;
};

/** Employees are blue, other employees pale to each other; tenants are green. */
function backgroundOf({ creatorType, creatorId }: IssueMessage, user: Props['user']) {
  if (creatorType === 'Tenant') return Colors.mountainMeadow;
  if (creatorType !== 'Manager') return Colors.blueHaze;
  return creatorId === user.id || UserModel.isTenant(user.type) ? Colors.governorBay : Colors.lightGrey;
}

/** The author's initials. A touch tells what the viewer may know about the author. */
export function UserImage({ style, ...props }: Props) {
  const { width } = useWindowDimensions();
  const [touch, setTouch] = useState<{ x: number; y: number } | null>(null);
  const { creatorName, creatorType } = props.message;
  const close = () => setTouch(null);
  const isKnown = creatorType === 'Tenant' || creatorType === 'Manager';

  return (
    <>
      <TouchableOpacity
        role="button"
        accessibilityLabel={creatorName}
        onPress={({ nativeEvent }) => setTouch({ x: width * 0.05, y: nativeEvent.pageY })}
        style={[avatarStyle, { backgroundColor: backgroundOf(props.message, props.user) }, style]}
      >
        <Text style={{ color: isKnown ? 'white' : Colors.gunPowder, fontSize: 14 }}>
          {UserModel.shortName(creatorName?.trim().replace(/ +/g, ' '))}
        </Text>
      </TouchableOpacity>
      {/* Not there while closed: it would take the focus of every message that comes into sight. */}
      {touch && (
        <Menu
          visible
          anchor={touch}
          onDismiss={close}
          style={{ width: width * 0.9 }}
          contentStyle={{ backgroundColor: 'white' }}
        >
          <UserPopover {...props} onDismiss={close} />
        </Menu>
      )}
    </>
  );
}
