import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { strings } from '#/core/texts/strings';
import { useToday } from '#/frame/useNow';
import { addDays, showDay, weekOf } from './weeks';

type Day = string | null;

/** The week around a day that its caller keeps. No day is today, also after midnight. */
export function useWeekOf(chosen: Day | undefined, choose: (day: Day) => void) {
  const startDay = useSelector(({ global }: RootState) => global.startDayOfWeek);
  const today = useToday();
  const day = chosen ?? today;
  const first = weekOf(day, startDay);
  const last = addDays(first, 6);
  const thisWeek = weekOf(today, startDay);
  return {
    day,
    first,
    last,
    title: first === thisWeek ? strings.common.thisWeek : `${showDay(first)} – ${showDay(last)}`,
    /** For a list: its rows of this week. */
    filter: { key: 'timeEntryDate', name: '', type: 'DATE' as const, value: [first, last], values: [] },
    choose: (next: string) => choose(next === today ? null : next),
    move(weeks: number) {
      const next = addDays(day, 7 * weeks);
      choose(weekOf(next, startDay) === thisWeek ? null : next);
    },
  };
}

/** The week that a page shows. */
export function useWeek(start?: Day) {
  const [chosen, setChosen] = useState(start);
  return useWeekOf(chosen, setChosen);
}
