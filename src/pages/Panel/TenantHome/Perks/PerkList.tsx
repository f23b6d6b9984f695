import { useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useSubmit } from '#/frame/useSubmit';
import { PerkCard } from './PerkCard';
import type { PerkRow } from './TenantPerks';
import { openOffer, TenantPerks } from './TenantPerks';

/** All offers to the residents. */
export default function PerkList() {
  const service = new DataService<PerkRow>(TenantPerks, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { submit } = useSubmit();
  return (
    <SearchList
      service={service}
      isCardItem
      withoutSearch
      syncWithGet
      renderItem={({ item, isUnavailable }) => {
        const open = isUnavailable ? undefined : () => service.navigateToDetails(item, isConnected);
        return (
          <PerkCard perk={item} onPress={open}>
            {!!item.offerLinkText && (
              <PrimaryButton
                title={item.offerLinkText}
                onPress={() => submit(() => openOffer(item.offerLink))}
              />
            )}
            {open && <SecondaryButton title={strings.tenantPerks.learnMore} onPress={open} />}
          </PerkCard>
        );
      }}
    />
  );
}
