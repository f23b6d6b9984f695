import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { FactBlock } from '#/components/cards/Fact';
import { ListItem } from '#/components/lists/ListItem';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { AmenityPicture } from '../AmenityPicture';
import type { TenantReservationRow } from '../Reservation';
import { TenantAmenityReservation } from '../Reservation';
import { TenantReservationSummary } from '../TenantReservationSummary';

type Props = { type: 'CURRENT' | 'PAST'; header?: ReactNode };

/** The tenant's own reservations. */
export function TenantReservationList({ type, header }: Props) {
  const service = new DataService<TenantReservationRow>(TenantAmenityReservation(type), useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.amenityReservation.reloadCount);
  return (
    <SearchList
      service={service}
      isCardItem
      withoutSearch
      syncWithGet
      shouldResync={reloadCount}
      plusHeader={header}
      renderItem={({ item, isUnavailable }) => (
        <ListItem
          isCard
          isUnavailable={isUnavailable}
          callBackHandler={() => service.navigateToDetails(item, isConnected)}
          rows={
            <FactBlock>
              <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
                <AmenityPicture
                  image={item.amenityImage}
                  style={{ width: 72, height: 72, borderRadius: 5 }}
                />
                <View style={{ flex: 1 }}>
                  <TenantReservationSummary item={item} />
                </View>
              </View>
            </FactBlock>
          }
        />
      )}
    />
  );
}
