import { Pressable, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { CustomCheckbox } from '#/components/theme/CustomCheckbox';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { constants } from '#/core/constants';
import { readDate } from '#/core/dates';
import { renderCardRadiusStyle } from '#/core/lists';
import { strings } from '#/core/texts/strings';
import { callPhoneNumber } from '#/platform/links';
import { formatPhoneNumber } from '../Chat/formatPhoneNumber';
import type { AuthorType, IssuePermissions } from '../Issue';
import type { IssueUser } from '../IssueUser';

type Props = {
  recipient: IssueUser;
  callBackHandler?: (type: 'didItemChecked' | 'didItemClicked', recipient: IssueUser) => void;
  isFirst: boolean;
  isLast: boolean;
  canAdd?: boolean;
  canRemove?: boolean;
  withCheckbox?: boolean;
  isChecked?: boolean;
  withUnitName?: boolean;
  recipientClicked?: (recipient: IssueUser) => void;
  /** The side of the ticket that the row belongs to; the user's own type may differ. */
  userType?: AuthorType;
  canShowDetails?: boolean;
  permissions?: IssuePermissions | null;
};

const phones = [
  'homeNumber',
  'mobileNumber',
  'secondHomeNumber',
  'secondWorkPhoneNumber',
  'workPhoneNumber',
] as const;

/** Somebody who takes part in a ticket, or may. */
export function RecipientListItem({
  recipient,
  callBackHandler,
  isFirst,
  isLast,
  canAdd,
  canRemove,
  withCheckbox,
  isChecked,
  withUnitName,
  recipientClicked,
  userType,
  canShowDetails,
  permissions,
}: Props) {
  const { primary } = useAppTheme().colors;
  const { name, unitName, jobTitle, tenantUnitAddresses, contactInfo, lastGeolocationEntry } = recipient;
  const { didItemChecked, didItemClicked } = constants.callBackType;
  const { row } = strings.ticketDetailRecipient;

  const hasAction = canAdd || canRemove;
  const act = () => callBackHandler?.(withCheckbox ? didItemChecked : didItemClicked, recipient);
  const press = recipientClicked ? () => recipientClicked(recipient) : hasAction ? act : undefined;
  const canSeePhones =
    canShowDetails &&
    (userType === 'Manager'
      ? permissions?.canViewEmployeePersonalinfo
      : permissions?.canViewTenantPersonalInfo);
  const lines = (userType === 'Manager' ? [jobTitle] : userType === 'Tenant' && tenantUnitAddresses) || [];

  return (
    <View
      style={[
        { overflow: 'hidden', backgroundColor: 'white' },
        renderCardRadiusStyle(isFirst, isLast, false),
        !isLast && { borderBottomWidth: 1, borderBottomColor: Colors.MONO_4 },
      ]}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <TouchableRipple
          role={recipientClicked ? 'link' : undefined}
          disabled={!press}
          onPress={press}
          style={{ flex: 1 }}
        >
          <View style={{ minHeight: 50, justifyContent: 'center', paddingVertical: 8, paddingLeft: 15 }}>
            <Text style={{ color: 'black' }}>
              {name}
              {withUnitName && !!unitName && <Text style={{ fontWeight: '700' }}> ({unitName})</Text>}
            </Text>
            {!!lastGeolocationEntry && (
              <Text style={{ fontSize: 14 }}>
                {lastGeolocationEntry.distanceDisplay}
                <Text style={{ fontSize: 14, color: Colors.gunPowder }}>
                  {` - ${readDate(lastGeolocationEntry.timestamp).fromNow()}`}
                </Text>
              </Text>
            )}
            {lines.filter(Boolean).map((line) => (
              <Text key={line} style={{ fontSize: 14, color: Colors.gunPowder }}>
                {line}
              </Text>
            ))}
          </View>
        </TouchableRipple>
        {hasAction &&
          (withCheckbox ? (
            <CustomCheckbox value={isChecked} label={name} onPress={act} />
          ) : (
            <Pressable
              role="button"
              accessibilityLabel={`${canRemove ? row.remove : row.add} ${name}`}
              onPress={act}
              style={{ minHeight: 50, justifyContent: 'center', paddingHorizontal: 15 }}
            >
              <Text style={{ color: canRemove ? Colors.red : primary }}>
                {canRemove ? row.remove : row.add}
              </Text>
            </Pressable>
          ))}
      </View>
      {canSeePhones &&
        phones.map((phone) => {
          const number = contactInfo?.[phone];
          if (!number) return null;
          return (
            <TouchableRipple key={phone} role="link" onPress={() => callPhoneNumber(number)}>
              <Text style={{ paddingHorizontal: 15, paddingBottom: 10, fontSize: 14 }}>
                {strings.user[phone]}:{' '}
                <Text style={{ fontSize: 14, color: Colors.ceruleanBlue }}>{formatPhoneNumber(number)}</Text>
              </Text>
            </TouchableRipple>
          );
        })}
    </View>
  );
}
