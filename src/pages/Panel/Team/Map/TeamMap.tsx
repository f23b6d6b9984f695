import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FilterBar } from '#/components/filters/FilterBar';
import { withValues } from '#/components/lists/listQuery';
import { Colors } from '#/components/theme/Colors';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { generateFilterBody } from '#/core/filters/filterBody';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useAnswer } from '#/frame/useAnswer';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';
import { MarkerMap } from '#/platform/MarkerMap';
import type { TeamPositions } from '../positions';
import { TeamMapModel } from '../positions';
import { Legend } from './Legend';
import { markersOf } from './markersOf';

const service = new DataService(TeamMapModel);

/** One person's way shows once only that person is chosen. */
const isTrailOf = (filters: FilterProperty[]) =>
  filters.some(({ key, value }) => key === 'employeeName' && Array.isArray(value) && value.length === 1);

async function fetchPositions(filters: FilterProperty[]): Promise<TeamPositions> {
  // Only the positions of everybody are kept for later.
  if (!filters.length) return (await service.syncDetails()).data;
  const { data } = await new NetworkRequest(endpoints.geolocation.employeePositions)
    .prepare({
      method: 'POST',
      params: { isShowTrail: isTrailOf(filters) },
      data: { filters: generateFilterBody(filters), globalSearch: null },
    })
    .execute();
  return data;
}

async function readKept() {
  const [{ data }, { filters }] = await Promise.all([service.getDetails(), service.hydrate()]);
  return { positions: data as TeamPositions | undefined, filters };
}

/** Where the buildings are and where employees were last seen. */
export default function TeamMap() {
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const isVisible = useIsFocused();
  const kept = useAnswer(readKept).answer;
  const filters = useAnswer(() => service.fetchFilters()).answer ?? kept?.filters ?? [];
  const [chosen, setChosen] = useState<FilterProperty[]>([]);
  /** What was found last; it stays while something else is looked for, and when that fails. */
  const [found, setFound] = useState<{ positions: TeamPositions; isTrail: boolean }>();

  // People move: whoever comes back to the map, or to the connection, sees where they are now.
  useEffect(() => {
    if (!isConnected || !isVisible) return;
    let isNewest = true;
    fetchPositions(chosen).then(
      (positions) => isNewest && setFound({ positions, isTrail: isTrailOf(chosen) }),
      () => isNewest && loader.setStatus(STATUS.ERROR, null, strings.errors.listFailed),
    );
    return () => {
      isNewest = false;
    };
  }, [isConnected, isVisible, chosen]);

  const { positions = {}, isTrail = false } = found ?? { positions: kept?.positions };
  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      <FilterBar
        filters={withValues(filters, chosen)}
        submit={(_, all) => setChosen(all.filter(FilterProperty.isSet))}
        hasSearchField={false}
      />
      <View style={{ flex: 1 }}>
        <MarkerMap latitude={45.4796226} longitude={-73.6031834} markers={markersOf(positions, isTrail)} />
        <Legend
          names={(positions.employeeGeolocations ?? []).map(({ employeeName }) => employeeName ?? '')}
        />
      </View>
    </View>
  );
}
