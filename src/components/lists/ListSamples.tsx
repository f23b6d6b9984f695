import { useState } from 'react';
import { View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { CustomPicker } from '#/components/pickOne/CustomPicker';
import { Sample } from '#/components/Sample';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import type { ListModel } from '#/network/ListModel';
import { ListItem } from './ListItem';
import type { ListRowProps } from './SearchList';
import { SearchList } from './SearchList';
import { SpacesRow } from './SpacesRow';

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

const headers = {
  Chips: { isUsingNewFilters: true, listViewName: 'Leases' },
  'Search field': { isShowingCancelledItems: true, offlineCount: 2, name: 'lease' },
  'No search': { withoutSearch: true },
} as const;

/** A list of the sample company, once somebody has logged in. */
export default function ListSamples() {
  const [header, setHeader] = useState<keyof typeof headers>('Chips');
  const [leaseId, setLeaseId] = useState<number | null>(null);
  return (
    <View style={{ margin: -20 }}>
      <View style={{ margin: 20 }}>
        <Sample
          name="CustomPicker"
          when="One record out of more than a form should load: the server searches."
        >
          <CustomPicker
            title={strings.documents.leaseSelect}
            placeholder={strings.documents.leaseSelect}
            selectedOptionId={leaseId}
            onSelectedOptionIdChange={setLeaseId}
            hasSearchHeader
            service={service}
          />
        </Sample>
        <Sample
          name="SearchList"
          when="Every list page. Chips where people filter often, a search field elsewhere; List for rows that are there already."
        />
      </View>
      <View style={{ flexDirection: 'row', justifyContent: 'center' }}>
        {(Object.keys(headers) as (keyof typeof headers)[]).map((name) => (
          <DialogButton key={name} disabled={name === header} onPress={() => setHeader(name)}>
            {name}
          </DialogButton>
        ))}
      </View>
      <View style={{ height: 700 }}>
        <SearchList
          key={header}
          service={service}
          renderItem={LeaseRow}
          sortableFields={[
            { name: 'Name', value: 'name', fieldName: 'name' },
            { name: 'Rent', value: 'rent', fieldName: 'rent', sortOrder: 'descend' },
          ]}
          defaultSortedField="name"
          {...headers[header]}
        />
      </View>
    </View>
  );
}
