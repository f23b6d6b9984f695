import type { ComponentProps } from 'react';
import type { CheckListProps } from '#/components/pickers/CheckList';
import { CheckList } from '#/components/pickers/CheckList';
import type { PickerFrameProps } from '#/components/pickers/PickerFrame';
import { PickerFrame } from '#/components/pickers/PickerFrame';
import { SearchBar } from '#/components/pickers/SearchBar';
import { LoadingIndicator } from '#/components/theme/LoadingIndicator';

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
