import { TouchableOpacity, View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { formatPhoneNumber } from '#/core/formats';
import { UserModel } from '#/core/records/UserModel';
import { useLoader } from '#/frame/loader';
import { useNow } from '#/frame/useNow';
import { callPhoneNumber } from '#/platform/links';
import type { ContactInfo, IssueUser } from '../IssueUser';
import { userPageOf } from '../People/userPage';
import type { MessageProps } from './MessageProps';

type Props = Pick<MessageProps, 'message' | 'user' | 'permissions'> & {
  issueUsers?: IssueUser[];
  onDismiss: () => void;
};

const phones: { icon: string; number: keyof ContactInfo; extension?: keyof ContactInfo }[] = [
  { icon: 'phone', number: 'homeNumber', extension: 'homeNumberExtension' },
  { icon: 'phone', number: 'secondHomeNumber' },
  { icon: 'cellphone', number: 'mobileNumber' },
  { icon: 'cellphone', number: 'secondMobileNumber' },
  { icon: 'phone', number: 'workPhoneNumber', extension: 'workPhoneNumberExtension' },
  { icon: 'phone', number: 'secondWorkPhoneNumber', extension: 'secondWorkPhoneNumberExtension' },
];

/** Who wrote a message, and how to reach them. */
export function UserPopover({ message, user, permissions, issueUsers, onDismiss }: Props) {
  const loader = useLoader();
  const { creatorId, creatorName, creatorType, creatorContactInfo } = message;
  const isTenant = creatorType === 'Tenant';
  const isEmployee = creatorType === 'Manager';
  const canSeeDetails =
    UserModel.isManager(user.type) &&
    !!(isTenant
      ? permissions?.canViewTenantPersonalInfo
      : isEmployee && permissions?.canViewEmployeePersonalinfo);
  const color = isTenant ? Colors.mountainMeadow : isEmployee ? Colors.governorBay : 'black';
  const position = issueUsers?.findLast(
    ({ id, lastGeolocationEntry }) => id === creatorId && lastGeolocationEntry,
  )?.lastGeolocationEntry;
  const age = useNow(() => readDate(position?.timestamp).fromNow());

  const creator = { id: creatorId!, name: creatorName, userType: creatorType };
  const openPage = canSeeDetails && userPageOf(creator, loader);

  return (
    <View style={{ paddingHorizontal: 16, paddingVertical: 6, gap: 6 }}>
      <TouchableOpacity
        accessibilityRole={openPage ? 'link' : undefined}
        disabled={!openPage}
        onPress={() => {
          onDismiss();
          if (openPage) openPage();
        }}
        style={{ flexDirection: 'row', alignItems: 'center' }}
      >
        <Text style={{ flexShrink: 1, color, fontSize: 20, fontWeight: '700' }}>{creatorName}</Text>
        {openPage && <Icon source="chevron-right" size={24} color={color} />}
      </TouchableOpacity>
      {isEmployee && !!message.employeeCreatorJobTitle && <Text>{message.employeeCreatorJobTitle}</Text>}
      {isEmployee && !!position && (
        <Text>
          {position.distanceDisplay}
          <Text style={{ color: Colors.gunPowder }}> - {age}</Text>
        </Text>
      )}
      {isTenant && message.tenantCreatorUnitAddresses?.map((address) => <Text key={address}>{address}</Text>)}
      {canSeeDetails &&
        phones.map(({ icon, number, extension }) => {
          const value = creatorContactInfo?.[number];
          const suffix = extension && creatorContactInfo?.[extension];
          if (!value) return null;
          return (
            <TouchableRipple key={number} role="link" onPress={() => callPhoneNumber(value)}>
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 }}>
                <Icon source={icon} size={20} color={Colors.MONO_2} />
                <Text style={{ color: Colors.ceruleanBlue }}>
                  {formatPhoneNumber(value)}
                  {!!suffix && ` ext. ${suffix}`}
                </Text>
              </View>
            </TouchableRipple>
          );
        })}
    </View>
  );
}
