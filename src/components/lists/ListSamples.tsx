import { View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { SearchList } from '#/components/lists/SearchList';
import { SpacesRow } from '#/components/lists/SpacesRow';
import { DataService } from '#/frame/DataService';
import type { ListModel } from '#/network/ListModel';

type Lease = { id: number; name: string; status: string; tenants: string[]; units: string[]; rent: number };

const model: ListModel<Lease> = {
  baseUrl: 'Leases',
  filtersKey: 'sample-lease-filters',
  permissionsKey: 'sample-lease-permissions',
  modelKey: 'leases.filter',
  useMetadata: true,
  schema: {
    name: 'SampleLease',
    primaryKey: 'id',
    properties: {
      id: 'int',
      name: 'string?',
      status: 'string?',
      tenants: 'StringValue[]',
      units: 'StringValue[]',
      rent: 'float?',
    },
  },
};
const service = new DataService(model);

function LeaseRow({ item, isFirst, isLast, isUnavailable }: ListRowProps<Lease>) {
  return (
    <ListItem
      title={item.name}
      isFirst={isFirst}
      isLast={isLast}
      isUnavailable={isUnavailable}
      rows={
        <>
          <KeyValueRow title="Tenants" value={item.tenants.join(', ')} />
          <KeyValueRow title="Rent" value={item.rent} />
          <SpacesRow units={item.units} />
        </>
      }
    />
  );
}

/** A list of the sample company, once somebody has logged in. */
export default function ListSamples() {
  return (
    <View style={{ height: 700, marginHorizontal: -20 }}>
      <SearchList
        service={service}
        renderItem={LeaseRow}
        isUsingNewFilters
        listViewName="Leases"
        sortableFields={[
          { name: 'Name', value: 'name', fieldName: 'name' },
          { name: 'Rent', value: 'rent', fieldName: 'rent', sortOrder: 'descend' },
        ]}
        defaultSortedField="name"
      />
    </View>
  );
}
