import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CustomFilterHeader } from '#/components/filters/CustomFilterHeader';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { AmenityRow } from '../Amenity';
import { Amenity } from '../Amenity';
import { amenityReservations } from '../reservationSlice';
import { AmenityCustomFilter } from './AmenityCustomFilter';
import { AmenityItem } from './AmenityItem';

/** All amenities of the company. */
export default function AmenityList() {
  const service = new DataService<AmenityRow>(Amenity, useLoader());
  const dispatch = useDispatch();
  const isConnected = useSelector(globalSelectors.isConnected);
  const customFilters = useSelector(({ panel }: RootState) => panel.amenityReservation.amenityCustomFilters);
  const [isFiltering, setIsFiltering] = useState(false);
  const setCustomFilters = (filters: typeof customFilters) =>
    dispatch(amenityReservations.actions.setAmenityCustomFilters(filters));
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={({ item, isUnavailable }) => (
          <AmenityItem
            amenity={item}
            isUnavailable={isUnavailable}
            onOpen={() => service.navigateToDetails(item, isConnected)}
          />
        )}
        isCardItem
        isUsingNewFilters
        listViewName="Amenities"
        customFilterComponent={
          <CustomFilterHeader customFilters={customFilters} onClick={() => setIsFiltering(true)} />
        }
        customFilters={customFilters.filters}
        clearCustomFilters={() => setCustomFilters({ filters: [], plainFilters: {} })}
      />
      {isFiltering && (
        <AmenityCustomFilter
          amenityStatus={customFilters.plainFilters.amenityStatus}
          onFinish={setCustomFilters}
          hideModal={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}
