import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { renderCardRadiusStyle } from '#/components/cards/cardStyles';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { formatPhoneNumber } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import { callPhoneNumber } from '#/platform/links';
import type { IssueUser } from '../IssueUser';

type Props = {
  person: IssueUser;
  isFirst: boolean;
  isLast: boolean;
  withUnitName?: boolean;
  /** Stand below the name: a job, or addresses. */
  details?: (string | null | undefined)[] | null;
  withPhones?: boolean;
  onPress?: () => void;
  /** Stands at the right: what can be done with the person. */
  children?: ReactNode;
};

const phones = [
  'homeNumber',
  'mobileNumber',
  'secondHomeNumber',
  'secondWorkPhoneNumber',
  'workPhoneNumber',
] as const;

const small = { fontSize: 14 };
const grey = { fontSize: 14, color: Colors.gunPowder };

/** Somebody who takes part in a ticket, or may. */
export function PersonRow({
  person: { name, unitName, contactInfo, lastGeolocationEntry: position },
  isFirst,
  isLast,
  withUnitName,
  details,
  withPhones,
  onPress,
  children,
}: Props) {
  const press = useTap(() => onPress?.());
  const age = useNow(() => readDate(position?.timestamp).fromNow());
  return (
    <View
      style={[
        { overflow: 'hidden', backgroundColor: 'white' },
        renderCardRadiusStyle(isFirst, isLast, false),
        !isLast && { borderBottomWidth: 1, borderBottomColor: Colors.MONO_4 },
      ]}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <TouchableRipple role={onPress && 'link'} disabled={!onPress} onPress={press} style={{ flex: 1 }}>
          <View style={{ minHeight: 50, justifyContent: 'center', paddingVertical: 8, paddingLeft: 15 }}>
            <Text style={{ color: 'black' }}>
              {name}
              {withUnitName && !!unitName && <Text style={{ fontWeight: '700' }}> ({unitName})</Text>}
            </Text>
            {!!position && (
              <Text style={small}>
                {position.distanceDisplay}
                <Text style={grey}>{` - ${age}`}</Text>
              </Text>
            )}
            {details?.filter(Boolean).map((line) => (
              <Text key={line} style={grey}>
                {line}
              </Text>
            ))}
          </View>
        </TouchableRipple>
        {children}
      </View>
      {withPhones &&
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
