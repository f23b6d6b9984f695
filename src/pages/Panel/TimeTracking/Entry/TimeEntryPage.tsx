import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { NavigationManager } from '#/frame/NavigationManager';
import { useAnswer } from '#/frame/useAnswer';
import type { TimeEntryDetail } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';
import { EntryDialog } from './EntryDialog';
import type { Opener } from './entryForm';
import { TimeEntryForm } from './TimeEntryForm';

/** A saved entry by its id; else the user's running timer; else a new entry. */
export default function TimeEntryPage({ route }: { route: { params?: Opener & { id?: number } } }) {
  const { id, ...opener } = route.params ?? {};
  const ongoing = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  // The server tells of a user's timer only while it runs.
  const [timer] = useState(ongoing && ({ ...ongoing, hasOngoingTimer: true } as TimeEntryDetail));
  const [stopped, setStopped] = useState<TimeEntryDetail>();
  // A change that waited for the connection arrives after the first answer.
  const reloadOn = useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount);
  const saved = useAnswer(() => TimeEntryService.fetchEntry(id!), { about: id ?? null, reloadOn });
  const permissions = useAnswer(TimeEntryService.fetchPermissions);

  if (id && !saved.answer)
    return (
      <EntryDialog onCancel={NavigationManager.panel.goBack}>
        <NotLoaded {...saved} />
      </EntryDialog>
    );
  const entry = stopped ?? (id ? saved.answer!.data : timer);
  const isTimer = !id;
  return (
    <TimeEntryForm
      key={String(entry?.hasOngoingTimer)}
      entry={entry}
      opener={opener}
      isTimer={isTimer}
      isJustStopped={!!stopped}
      isEditable={isTimer || entry?.isEditable !== false}
      canEditAll={isTimer || !!saved.answer?.permissions?.canEditTimeTrackingTimeEntries}
      canSetTimes={!isTimer || !!permissions.answer?.canCreateNonTimerTimeEntries}
      onStopped={setStopped}
    />
  );
}
