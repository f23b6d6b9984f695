import { useState } from 'react';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { Sample } from '#/components/Sample';
import { strings } from '#/core/texts/strings';
import { GooglePlaceAutoComplete } from './GooglePlaceAutoComplete';
import { MultilineInput } from './MultilineInput';
import { PhoneNumber } from './PhoneNumber';
import { SearchBar } from './SearchBar';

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
  const [phone, setPhone] = useState('+15145551000');
  const [extension, setExtension] = useState('');
  const [search, setSearch] = useState('');
  const [address, setAddress] = useState('');
  const { Building, notes } = strings.common;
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
      <Sample name="SearchBar" when="Heads a list that it searches.">
        <SearchBar search={search} callBackHandler={(_type, text) => setSearch(text)} />
      </Sample>
    </>
  );
}
