import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { SearchModalBar } from '#/components/dialogs/SearchModalBar';
import { SearchBox } from '#/components/inputs/SearchBox';
import { strings } from '#/core/texts/strings';

type Props = {
  /** What is searched now. */
  search: string;
  onDone: (search: string) => void;
  onCancel: () => void;
};

/** The sheet of the global search. */
export function SearchScreen({ search, onDone, onCancel }: Props) {
  const [text, setText] = useState(search);
  const field = useRef<TextInputInstance>(null);

  useEffect(() => {
    // Focused while it slides in, the field would pull the sheet out of place.
    const timer = setTimeout(() => field.current?.focus(), 450);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <SearchBox
        ref={field}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onDone(text)}
        placeholder={strings.search.placeholder}
      />
      <SearchModalBar onCancel={onCancel} onDone={() => onDone(text)} />
    </>
  );
}
