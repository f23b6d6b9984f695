import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { readDate } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { addDays, toDay, weekOf } from './weeks';

/** The week that a page shows. Without a chosen day it is the current one, also after midnight. */
export function useWeek(start?: string) {
  const startDay = useSelector(({ global }: RootState) => global.startDayOfWeek);
  const [chosen, setChosen] = useState<string | null>(start ?? null);
  const day = chosen ?? toDay();
  const first = weekOf(day, startDay);
  const last = addDays(first, 6);
  const isCurrent = first === weekOf(toDay(), startDay);
  const show = (date: string) => readDate(date).format('MMM Do');
  return {
    day,
    first,
    last,
    title: isCurrent ? strings.common.thisWeek : `${show(first)} – ${show(last)}`,
    /** For a list: its rows of this week. */
    filter: { key: 'timeEntryDate', name: '', type: 'DATE' as const, value: [first, last], values: [] },
    choose: (next: string) => setChosen(next === toDay() ? null : next),
    move: (weeks: number) => {
      const next = addDays(day, 7 * weeks);
      setChosen(weekOf(next, startDay) === weekOf(toDay(), startDay) ? null : next);
    },
  };
}
