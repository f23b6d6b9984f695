import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { dial } from '#/components/cards/dial';
import { SelectPicker } from '#/components/media/SelectPicker';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { mailTo, openURL } from '#/platform/links';
import type { TenantAmenityRow } from '../Amenity';
import { reservationRequest } from './contactWays';

type Props = { amenity: TenantAmenityRow; onDismiss: () => void };

/** The ways to ask the management for an amenity. It shows as long as it is mounted. */
export function ContactDialog({ amenity, onDismiss }: Props) {
  const texts = strings.amenities.amenities;
  const { tenantReservationEmail: email, tenantReservationPhoneNumber: phone } = amenity;
  const ways = [
    {
      isOffered: amenity.allowTenantReservationByEmail,
      icon: 'email-outline',
      title: texts.sendManagerEmail,
      text: email,
      open: () => email && mailTo(email),
    },
    {
      isOffered: amenity.allowTenantReservationByPhone,
      icon: 'phone-outline',
      title: texts.callManager,
      text: phone && formatPhoneNumber(phone),
      open: () => phone && dial(phone),
    },
    {
      isOffered: amenity.allowTenantReservationByTicket,
      icon: 'message-text-outline',
      title: texts.messageManagement,
      open: () =>
        NavigationManager.panel.push('ReportTicket', {
          recipientType: 'TenantRecipients',
          defaultTicketDescription: reservationRequest(amenity.amenityName),
        }),
    },
    {
      isOffered: amenity.allowTenantReservationByExternalLink,
      icon: 'open-in-new',
      title: texts.reserveOnline,
      text: texts.externalLink,
      open: () => openURL(amenity.externalLinkUrl),
    },
  ].filter(({ isOffered }) => isOffered);

  return (
    <SelectPicker visible notShowTitle notShowActions onDismiss={onDismiss}>
      {ways.map(({ icon, title, text, open }, index) => (
        <TouchableRipple
          key={icon}
          role="button"
          onPress={() => {
            onDismiss();
            open();
          }}
          style={{ borderTopWidth: index ? 1 : 0, borderColor: Colors.MONO_4 }}
        >
          <View
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              gap: 15,
              paddingHorizontal: 24,
              paddingVertical: 12,
            }}
          >
            <Icon source={icon} size={32} color={Colors.mountainMeadow} />
            <View style={{ flex: 1 }}>
              <Text style={{ fontSize: 18, fontWeight: '700' }}>{title}</Text>
              {!!text && <Text style={{ color: Colors.label }}>{text}</Text>}
            </View>
          </View>
        </TouchableRipple>
      ))}
    </SelectPicker>
  );
}
