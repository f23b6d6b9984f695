import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import type { CallLogRow } from '../CallLog';
import { CallLog } from '../CallLog';
import type { CallFigures } from './CallBoard';
import { CallBoard } from './CallBoard';
import { LogListItem } from './LogListItem';

/** The calls and texts that reached the leasing numbers. */
export default function CallLogList() {
  const service = new DataService<CallLogRow>(CallLog, useLoader());
  const reloadCount = useSelector(({ panel }: RootState) => panel.callsTracking.reloadCount);
  const [figures, setFigures] = useState<CallFigures>();
  return (
    <SearchList
      service={service}
      renderItem={(row) => <LogListItem {...row} />}
      isCardItem
      isUsingNewFilters
      plusHeader={figures && <CallBoard data={figures} />}
      updateDashboardData={setFigures}
      shouldResync={reloadCount}
    />
  );
}
