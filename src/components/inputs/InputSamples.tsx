import { useState } from 'react';
import { DatePicker } from '#/components/dates/DatePicker';
import { MonthGrid } from '#/components/dates/MonthGrid';
import { YearMonthPicker } from '#/components/dates/YearMonthPicker';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { Sample } from '#/components/Sample';
import type { Dayjs } from '#/core/dates';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { GooglePlaceAutoComplete } from './GooglePlaceAutoComplete';
import { MultilineInput } from './MultilineInput';
import { PhoneNumber } from './PhoneNumber';

/** The rows of a form that one types into, and when to take each. */
const rows = {
  String: 'A short text.',
  Email: 'An e-mail address, without the help that keyboards give for words.',
  Note: 'A text of several lines.',
  Money: 'An amount that is paid, with its cents.',
  MoneyWithDollar: 'The same where a currency box has no room.',
  MoneyDollarSignSuffix: 'An amount whose unit is a text: “CAD $/yr”.',
  MoneyInteger: 'A large amount without cents: an income, a coverage.',
  Percentage: 'A share, with two decimals at most.',
  Number: 'A measure; a decimal comma counts.',
  NumberInt: 'A count.',
  PhoneNumber: 'A number of North America; PhoneNumber takes any.',
  Date: 'A day.',
  Lease: 'A lease, found by its name.',
};

export default function InputSamples() {
  const [values, setValues] = useState<Record<string, any>>({});
  const [time, setTime] = useState<number | null>(0);
  const [phone, setPhone] = useState('+15145551000');
  const [extension, setExtension] = useState('');
  const [address, setAddress] = useState('');
  const [month, setMonth] = useState(dayjs());
  const [day, setDay] = useState<Dayjs>();
  const { Building, Start, notes } = strings.common;
  const set = (key: string) => (value: unknown) => setValues((current) => ({ ...current, [key]: value }));

  return (
    <>
      {Object.entries(rows).map(([name, when]) => (
        <Sample key={name} name={`FormModalRow, RowType.${name}`} when={when}>
          <FormModalRow
            type={RowType[name as keyof typeof rows]}
            title={name}
            isRequired={name === 'Money'}
            placeholder={name}
            value={values[name]}
            onValueChange={set(name)}
          />
        </Sample>
      ))}
      <Sample
        name="FormModalRow withoutTitle"
        when="Where there is little room: the placeholder is the label, and moves to the border of a filled field."
      >
        <FormModalRow
          withoutTitle
          type={RowType.String}
          placeholder={Building}
          value={values.String ?? 'Elm Court'}
          onValueChange={set('String')}
        />
      </Sample>
      <Sample name="A row in the colour of the theme, wrong, disabled">
        {[{}, { error: strings.errors.fieldRequired }, { disabled: true }].map((state, index) => (
          <FormModalRow
            key={index}
            type={RowType.Money}
            title={strings.receivePayment.amount}
            value={values.Money}
            onValueChange={set('Money')}
            {...state}
          />
        ))}
      </Sample>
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
      <Sample name="PhoneNumber" when="A number of any country, with an extension where one may have one.">
        <PhoneNumber
          value={phone}
          onChangeFormattedText={setPhone}
          placeholder={strings.common.phone}
          extValue={extension}
          onChangeExtValue={setExtension}
        />
      </Sample>
      <Sample name="GooglePlaceAutoComplete" when="An address with its parts.">
        <GooglePlaceAutoComplete value={address} onChoose={setAddress} />
      </Sample>
      <Sample name="MultilineInput" when="A free text outside of rows; here submitted without one.">
        <MultilineInput value={values.Note} onValueChange={set('Note')} placeholder={notes} submitted />
      </Sample>
    </>
  );
}
