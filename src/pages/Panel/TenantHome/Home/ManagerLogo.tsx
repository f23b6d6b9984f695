import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { userSelectors } from '#/frame/user';

interface CompanyLogo {
  logoStorageItem?: { url?: string | null } | null;
  cardBackgroundColor?: string | null;
  companyTitleColor?: string | null;
  isEnableTitleWithLogo?: boolean;
  titleInEnglish?: string | null;
  titleInFrench?: string | null;
}

/** The company that looks after the building, if it has a logo. */
export function ManagerLogo() {
  const { profile } = useSelector(userSelectors.getCurrent);
  const [aspectRatio, setAspectRatio] = useState(2);
  const logo = profile?.logo as CompanyLogo | null | undefined;
  const uri = logo?.logoStorageItem?.url;
  if (!logo || !uri) return null;
  return (
    <GenericCard title={strings.tenantDashboard.buildingManager}>
      <View
        style={{
          alignItems: 'center',
          gap: 10,
          padding: 15,
          borderRadius: 5,
          backgroundColor: logo.cardBackgroundColor || 'white',
        }}
      >
        <AuthFastImage
          source={{ uri }}
          resizeMode="contain"
          onLoad={({ source }) => setAspectRatio(source.width / source.height || 2)}
          style={{ width: '50%', aspectRatio }}
        />
        {logo.isEnableTitleWithLogo && (
          <Text style={{ textAlign: 'center', color: logo.companyTitleColor || Colors.gunPowder }}>
            {profile?.language === 'en' ? logo.titleInEnglish : logo.titleInFrench}
          </Text>
        )}
      </View>
    </GenericCard>
  );
}
