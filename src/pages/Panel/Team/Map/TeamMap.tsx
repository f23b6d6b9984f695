import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FilterBar } from '#/components/lists/FilterBar';
import { Colors } from '#/components/theme/Colors';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useAnswer } from '#/frame/useAnswer';
import { useRecord } from '#/frame/useRecord';
import { MarkerMap } from '#/platform/MarkerMap';
import type { TeamPositions } from '../positions';
import { TeamMapModel } from '../positions';
import { Legend } from './Legend';
import { markersOf } from './markersOf';

interface Chosen {
  search: string;
  filters: FilterProperty[];
}

/** One person's way shows once only that person is chosen. */
const isTrailOf = ({ filters }: Chosen) =>
  filters.some(({ key, value }) => key === 'employeeName' && Array.isArray(value) && value.length === 1);

/** Where the buildings are and where employees were last seen. */
export default function TeamMap() {
  const loader = useLoader();
  const service = new DataService(TeamMapModel);
  const isConnected = useSelector(globalSelectors.isConnected);
  const all = useRecord<TeamPositions>(service, undefined, { isPart: true });
  const offered = useAnswer(async () => (await service.sync()).filters);
  const [chosen, setChosen] = useState<Chosen>();
  /** What was found last; it stays while something else is looked for, and when that fails. */
  const [found, setFound] = useState<{ positions: TeamPositions; isTrail: boolean }>();

  async function submit(search: string, filters: FilterProperty[]) {
    const next = { search, filters };
    setChosen(next);
    if (!isConnected) return;
    const isTrail = isTrailOf(next);
    const reply = await service.fetchData(0, { ...next, extraParams: { isShowTrail: isTrail } }, true);
    if (!reply) return loader.setStatus(STATUS.ERROR, null, strings.errors.listFailed);
    setChosen((newest) => {
      if (newest === next) setFound({ positions: reply.data, isTrail });
      return newest;
    });
  }

  const { positions, isTrail } = found ?? { positions: all.data ?? {}, isTrail: false };
  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      <FilterBar
        filters={chosen?.filters ?? offered.answer ?? []}
        search={chosen?.search}
        submit={submit}
        hasSearchField={false}
      />
      <View style={{ flex: 1 }}>
        <MarkerMap latitude={45.4796226} longitude={-73.6031834} markers={markersOf(positions, isTrail)} />
        <Legend names={(positions.employeeGeolocations ?? []).map(({ employeeName }) => employeeName)} />
      </View>
    </View>
  );
}
