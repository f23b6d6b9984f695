import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { useAnswer } from '#/frame/useAnswer';
import type { TimeEntryDetail } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';
import type { Opener } from './entryForm';
import { TimeEntryForm } from './TimeEntryForm';

/** A saved entry by its id; else the user's running timer; else a new entry. */
export default function TimeEntryPage({ route }: { route: { params?: Opener & { id?: number } } }) {
  const { id, ...opener } = route.params ?? {};
  const ongoing = useSelector(({ global }: RootState) => global.getOngoingTimerData);
  const [timer] = useState(ongoing as TimeEntryDetail | null);
  const [stopped, setStopped] = useState<TimeEntryDetail>();
  const saved = useAnswer(() => TimeEntryService.fetchEntry(id!), { about: id ?? null });
  const permissions = useAnswer(TimeEntryService.fetchPermissions);

  if (id && !saved.answer) return <NotLoaded {...saved} />;
  const entry = stopped ?? (id ? saved.answer!.data : timer);
  const isOwnTimer = !id || !!stopped;
  return (
    <TimeEntryForm
      key={String(entry?.hasOngoingTimer)}
      entry={entry}
      opener={opener}
      canEdit={
        isOwnTimer ||
        (!!saved.answer?.permissions?.canEditTimeTrackingTimeEntries && entry?.isEditable !== false)
      }
      canSetTimes={!isOwnTimer || !!permissions.answer?.canCreateNonTimerTimeEntries}
      onStopped={setStopped}
    />
  );
}
