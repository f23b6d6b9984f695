import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { menuSelectors } from '#/frame/menu';
import { useOpenRow } from '#/frame/useOpenRow';
import type { TenantRow } from '../Tenant';
import { Tenant } from '../Tenant';
import { TenantListItem } from './TenantListItem';

/** Everybody who lives, lived or will live in the company's buildings. */
export default function TenantList() {
  const service = new DataService<TenantRow>(Tenant, useLoader());
  const open = useOpenRow(service, useSelector(menuSelectors.getMenu).tenants.displayDetail);
  const reloadCount = useSelector(({ panel }: RootState) => panel.tenant.reloadCount);
  const [permissions, setPermissions] = useState<{ canViewTenantPersonalInfoAndHistory?: boolean } | null>();
  return (
    <SearchList
      service={service}
      renderItem={(row) => (
        <TenantListItem
          {...row}
          hasPersonalInfo={!!permissions?.canViewTenantPersonalInfoAndHistory}
          onOpen={open}
        />
      )}
      isCardItem
      isUsingNewFilters
      listViewName="Tenants"
      shouldResync={reloadCount}
      onSynced={setPermissions}
    />
  );
}
