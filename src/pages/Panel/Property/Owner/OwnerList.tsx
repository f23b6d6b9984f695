import type { ComponentProps, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { useOpenRow } from '#/frame/useOpenRow';
import type { ListModel } from '#/network/ListModel';
import type { OwnerRow } from './OwnerListItem';
import { OwnerListItem } from './OwnerListItem';

type Props<Owner extends OwnerRow> = {
  model: ListModel<Owner>;
  menu: 'individualOwners' | 'corporateOwners' | 'condoAssociations';
  plusHeader?: ReactNode;
  /** What the card of an owner tells. */
  describe: (
    owner: Owner,
  ) => Pick<ComponentProps<typeof OwnerListItem<Owner>>, 'badge' | 'counts' | 'rows' | 'note'>;
};

/** The owners of one kind. */
export function OwnerList<Owner extends OwnerRow>({ model, menu, describe, ...list }: Props<Owner>) {
  const service = new DataService(model, useLoader());
  const open = useOpenRow(service, useSelector(menuSelectors.getMenu)[menu].displayDetail);
  return (
    <SearchList
      {...list}
      service={service}
      isCardItem
      isUsingNewFilters
      listViewName="Owners"
      renderItem={(row) => <OwnerListItem {...row} {...describe(row.item)} onOpen={open} />}
    />
  );
}
