import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { LeadRequest } from './leadRequests';

/** What a lead contact looks for, the wishes apart. What nobody knows says so. */
export function LeadRequestData({ detailSummary: lead }: { detailSummary: LeadRequest }) {
  const { Unknown } = strings.common;
  const texts = strings.leadsContact.create;
  const dollars = (amount?: number | string | null) => (Number(amount) ? `$ ${amount}` : Unknown);
  const city = [lead.desiredCity, lead.desiredCityProvinceCode && `(${lead.desiredCityProvinceCode})`];
  const rows = [
    [texts.desiredMoveInDate, toDateDisplayFormat(lead.desiredMoveInDate) || Unknown],
    [
      texts.desiredPriceRange,
      `${dollars(lead.desiredPriceRangeMin)} - ${dollars(lead.desiredPriceRangeMax)}`,
    ],
    [texts.desiredBedRooms, `${lead.desiredBedroomsMin ?? Unknown} - ${lead.desiredBedroomsMax ?? Unknown}`],
    [
      texts.desiredBathRooms,
      `${lead.desiredBathroomsMin ?? Unknown} - ${lead.desiredBathroomsMax ?? Unknown}`,
    ],
    [strings.leadDetail['desire-city'], lead.desiredCity ? city.filter(Boolean).join(' ') : Unknown],
  ];
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 }}>
      {rows.map(([label, value], index) => (
        <View key={label} style={{ width: index === 4 ? '100%' : '50%', paddingRight: 10 }}>
          <Text style={{ fontSize: 16, color: Colors.label }}>{label}</Text>
          <Text style={{ fontSize: 16, color: Colors.gunPowder }}>{value}</Text>
        </View>
      ))}
    </View>
  );
}
