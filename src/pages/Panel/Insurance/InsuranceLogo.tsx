import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** The names behind the keys that the server gives to insurers and brokers. */
const names: Record<string, string> = {
  brokerlink: 'BrokerLink',
  wawanesa: 'Wawanesa',
  wawanesa_qc: 'Wawanesa',
  'gaudreau-assurances': 'Gaudreau Assurances',
  ga: 'Aviva',
  cic: 'Chieftain Insurance',
  caa: 'CAA',
  doc: 'Dominion of Canada',
  trg: 'Aviva Traders',
  roy: 'Royal & SunAlliance',
  gore: 'Gore',
  hal: 'Intact Insurance',
  jev: 'JEVCO',
  lomi: 'Northbridge Personal Insurance Corp',
  paf: 'Pafco',
  pea: 'Peace Hills',
  pem: 'Pembridge',
  pert: 'Perth Insurance',
  port: 'Portage',
  ecgl: 'Echelon General',
  dej: 'Desjardins',
  tp: 'The Personal',
  bel: 'Belairdirect',
  soge: 'Sogemec',
  fac: 'Facility Association',
  walnut: 'Walnut',
  youset: 'YouSet',
};

type Props = {
  /** The server's key; capitals and a language at its end don't matter. */
  logoName?: string | null;
  insuranceCarrierName?: string | null;
  isSmall?: boolean;
};

/** Who insures: a known insurer by its name in plain type, another one with a mark beside it. */
export function InsuranceLogo({ logoName, insuranceCarrierName, isSmall = true }: Props) {
  const known = names[(logoName ?? '').toLowerCase().replace(/_(en|fr)$/, '')];
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
      {!known && <Icon source="shield-home-outline" size={24} color={Colors.MONO_2} />}
      <Text
        style={{
          flexShrink: 1,
          fontSize: isSmall ? 16 : 22,
          lineHeight: isSmall ? 20 : 28,
          fontWeight: '600',
          color: Colors.gunPowder,
        }}
      >
        {known ?? insuranceCarrierName}
      </Text>
    </View>
  );
}
