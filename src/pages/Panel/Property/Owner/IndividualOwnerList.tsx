import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { IconLine } from '../IconLine';
import { IndividualOwner } from '../owners';
import { useOpenRow } from '../useOpenRow';
import { GenerateStatement } from './GenerateStatement';
import { OwnerListItem } from './OwnerListItem';

export default function IndividualOwnerList() {
  'use no memo'; // The texts follow the language.
  const service = new DataService(IndividualOwner, useLoader());
  const open = useOpenRow(service, useSelector(menuSelectors.getMenu).individualOwners.displayDetail);
  const { row: labels, filters } = strings.owners;
  return (
    <SearchList
      service={service}
      isCardItem
      isUsingNewFilters
      listViewName="IndividualOwner"
      plusHeader={<GenerateStatement />}
      renderItem={(row) => {
        const { numberOfBuildings, numberOfUnits, numberOfCompanies, address, mobileNumber } = row.item;
        const counts = [
          { icon: 'office-building-outline', label: filters.numberOfBuildings, text: numberOfBuildings },
          { icon: 'home-outline', label: filters.numberOfUnits, text: numberOfUnits },
          { icon: 'city-variant-outline', label: filters.numberOfCompanies, text: numberOfCompanies },
        ].filter(({ text }) => text > 0);
        return (
          <OwnerListItem
            {...row}
            onOpen={open}
            counts={
              counts.length > 0 && (
                <View style={{ flexDirection: 'row', gap: 16, marginBottom: 5 }}>
                  {counts.map((count) => (
                    <IconLine key={count.icon} {...count} />
                  ))}
                </View>
              )
            }
            rows={[
              [labels.address, address],
              [labels.phone, mobileNumber, 'phone'],
            ]}
          />
        );
      }}
    />
  );
}
