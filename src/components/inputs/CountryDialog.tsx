import type { CountryCode } from 'libphonenumber-js';
import { getCountries, getCountryCallingCode } from 'libphonenumber-js';
import { useState } from 'react';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { OptionList } from '#/components/pickOne/OptionList';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { countryNames } from './countryNames';
import { SearchBox } from './SearchBox';

/** The flag is the country's two letters in another alphabet. */
export const flagOf = (country: CountryCode) =>
  String.fromCodePoint(...[...country].map((letter) => 0x1f1a5 + letter.charCodeAt(0)));

type Props = {
  selected: CountryCode;
  excluded: CountryCode[];
  onPick: (country: CountryCode) => void;
  onDismiss: () => void;
};

/** All countries with their calling codes. */
export function CountryDialog({ selected, excluded, onPick, onDismiss }: Props) {
  const [search, setSearch] = useState('');
  const language = strings.getLanguage();
  const options = getCountries()
    .filter((country) => !excluded.includes(country))
    .map((country) => ({
      value: country,
      name: `${flagOf(country)} ${countryNames[country][language]} (+${getCountryCallingCode(country)})`,
    }))
    .filter(({ name }) => matches(search, name))
    .sort((a, b) => a.name.slice(4).localeCompare(b.name.slice(4)));

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss} style={{ height: '80%' }}>
        <SearchBox value={search} onChangeText={setSearch} placeholder={strings.search.placeholder} />
        <Dialog.ScrollArea style={{ paddingHorizontal: 0 }}>
          <OptionList options={options} selectedValue={selected} onPress={onPick} />
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
