import type { ComponentProps } from 'react';
import { SearchBar } from '#/components/inputs/SearchBar';
import { LoadingIndicator } from '#/components/loading/LoadingIndicator';
import type { CheckListProps } from './CheckList';
import { CheckList } from './CheckList';
import type { PickerFrameProps } from './PickerFrame';
import { PickerFrame } from './PickerFrame';

type Props = PickerFrameProps &
  Omit<CheckListProps, 'header' | 'style'> & {
    /** The text in the search bar; without it there is none. */
    search?: string;
    onSearch?: ComponentProps<typeof SearchBar>['callBackHandler'];
    isLoading?: boolean;
  };

/** A dialog of choices with ticks, and a search above them. */
export function OptionsDialog({
  search,
  onSearch,
  isLoading,
  sections,
  selected,
  locked,
  isSingle,
  onPress,
  itemRender,
  ...frame
}: Props) {
  return (
    <PickerFrame {...frame}>
      <CheckList
        {...{ sections, selected, locked, isSingle, onPress, itemRender }}
        header={
          search === undefined ? undefined : (
            <>
              <SearchBar search={search} callBackHandler={onSearch} />
              {isLoading && <LoadingIndicator />}
            </>
          )
        }
      />
    </PickerFrame>
  );
}
