import { useState } from 'react';
import { SearchBox } from '#/components/pickers/SearchBox';
import { BottomModal } from '#/components/theme/BottomModal';
import { SearchModalBar } from '#/components/theme/SearchModalBar';
import { strings } from '#/core/texts/strings';

type Props = { search: string; onDone: (search: string) => void; onCancel: () => void };

/** The sheet of the global search. It exists while it is open, so that cancelling forgets what was typed. */
export function SearchModal({ search, onDone, onCancel }: Props) {
  const [text, setText] = useState(search);
  return (
    <BottomModal isVisible onBackdropPress={onCancel} onBackButtonPress={onCancel}>
      <SearchModalBar onCancel={onCancel} onDone={() => onDone(text)} />
      <SearchBox
        autoFocus
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onDone(text)}
        placeholder={strings.search.placeholder}
      />
    </BottomModal>
  );
}
