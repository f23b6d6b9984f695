import { useState } from 'react';
import { Sample } from '#/components/Sample';
import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { DatePicker } from './DatePicker';
import { MonthGrid } from './MonthGrid';
import { YearMonthPicker } from './YearMonthPicker';

export default function DateSamples() {
  const [time, setTime] = useState<number | null>(0);
  const [month, setMonth] = useState(dayjs());
  const [day, setDay] = useState<Dayjs>();
  const { Start } = strings.common;

  return (
    <>
      <Sample
        name="DatePicker"
        when="A day, a month or a time of day; here in steps of 15 minutes, then disabled."
      >
        <DatePicker
          mode="time"
          formTitle={Start}
          isRequired
          value={time}
          onValueChange={setTime}
          minuteInterval={15}
          canClear
          onClear={() => setTime(null)}
          placeholder={strings.common.selectTime}
        />
        <DatePicker marginVertical={10} disabled isUsingIcon onValueChange={() => {}} label={Start} />
      </Sample>
      <Sample
        name="MonthGrid"
        when="A calendar inside a page, with the days that can be picked: here the next ten."
      >
        <MonthGrid
          month={month}
          onMonthChange={setMonth}
          selected={day}
          onPick={setDay}
          days={Array.from({ length: 10 }, (_, index) => dayjs().add(index, 'day').format('YYYY-MM-DD'))}
        />
      </Sample>
      <Sample name="YearMonthPicker" when="The month that a report is about.">
        <YearMonthPicker
          selectedYear={month.year()}
          selectedMonth={month.month() + 1}
          startYear={2020}
          endYear={2030}
          confirm={(year, chosen) => setMonth(dayjs(new Date(year, chosen - 1)))}
        />
      </Sample>
    </>
  );
}
