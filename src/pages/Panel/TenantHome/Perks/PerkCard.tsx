import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Tag } from '#/components/labels/Tag';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { PerkJson } from './TenantPerks';

type Props = { perk: PerkJson; onPress?: () => void; children?: ReactNode };

/** An offer; its buttons stand below the text. */
export const PerkCard = ({ perk, onPress, children }: Props) => (
  <View style={[cardStyles.container, { padding: 20, gap: 8 }]}>
    <Text style={{ fontSize: 16, lineHeight: 21, fontWeight: '700' }}>{perk.offerTitle}</Text>
    <Text style={{ color: Colors.label }}>{perk.companyName}</Text>
    {!!perk.offerImagePreviewUrl && (
      <Pressable aria-hidden focusable={false} disabled={!onPress} onPress={onPress}>
        <AuthFastImage
          source={{ uri: perk.offerImagePreviewUrl }}
          style={{ width: '100%', height: 200, borderRadius: 5 }}
        />
      </Pressable>
    )}
    <Tag text={perk.offer} tagColor="green" />
    <Text style={{ fontWeight: '500' }}>{perk.offerShortText}</Text>
    {!!perk.offerLongText && <Text>{perk.offerLongText}</Text>}
    {children}
  </View>
);
