import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CreateMenu } from '#/components/buttons/CreateMenu';
import { CustomFilterHeader } from '#/components/filters/CustomFilterHeader';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { ReservationRow } from '../Reservation';
import { Reservation, ScheduledClosure } from '../Reservation';
import { ReservationCustomFilter } from './ReservationCustomFilter';
import { ReservationItem } from './ReservationItem';
import { toReservationFilters } from './reservationFilters';

type Permissions = Partial<
  Record<
    'canCreateOccupantReservations' | 'canCreateEmployeeReservations' | 'canCreateScheduledClosures',
    boolean
  >
>;

/** All reservations and closures, at first those of this week. */
export default function ReservationList() {
  const loader = useLoader();
  const service = new DataService<ReservationRow>(Reservation, loader);
  const closures = new DataService<ReservationRow>(ScheduledClosure, loader);
  const isConnected = useSelector(globalSelectors.isConnected);
  const reloadCount = useSelector(({ panel }: RootState) => panel.amenityReservation.reloadCount);
  const [permissions, setPermissions] = useState<Permissions | null>();
  const [customFilters, setCustomFilters] = useState(() =>
    toReservationFilters({ date: { option: 'WEEK' } }),
  );
  const [isFiltering, setIsFiltering] = useState(false);

  const { canCreateOccupantReservations, canCreateEmployeeReservations, canCreateScheduledClosures } =
    permissions ?? {};
  const texts = strings.amenities.reservation;
  const choices = [
    (canCreateOccupantReservations || canCreateEmployeeReservations) && {
      icon: 'calendar-plus',
      label: texts.reserveAmenityBtn,
      onPress: () => NavigationManager.panel.push('ReservationCreate'),
    },
    canCreateScheduledClosures && {
      icon: 'calendar-remove',
      label: texts.scheduleClosureBtn,
      onPress: () => NavigationManager.panel.push('ClosureCreate'),
    },
  ].filter((choice) => !!choice);

  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={({ item, isUnavailable }) => (
          <ReservationItem
            reservation={item}
            isUnavailable={isUnavailable}
            onOpen={() =>
              (item.reservationType === 'Reservation' ? service : closures).navigateToDetails(
                item,
                isConnected,
              )
            }
          />
        )}
        isCardItem
        isUsingNewFilters
        isShowingCancelledItems
        listViewName="Reservations"
        shouldResync={reloadCount}
        onSynced={setPermissions}
        customFilterComponent={
          <CustomFilterHeader customFilters={customFilters} onClick={() => setIsFiltering(true)} />
        }
        customFilters={customFilters.filters}
        clearCustomFilters={() => setCustomFilters(toReservationFilters({}))}
      />
      <CreateMenu label={texts.create.createTitle} choices={choices} />
      {isFiltering && (
        <ReservationCustomFilter
          choices={customFilters.plainFilters}
          onFinish={(chosen) => setCustomFilters(toReservationFilters(chosen))}
          hideModal={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}
