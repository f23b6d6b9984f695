import type { ReactElement, ReactNode } from 'react';
import { SectionList } from 'react-native';
import { SearchBar } from '#/components/inputs/SearchBar';
import { NotLoaded } from '#/components/loading/NotLoaded';
import type { PickerFrameProps } from '#/components/pickSeveral/PickerFrame';
import { PickerFrame } from '#/components/pickSeveral/PickerFrame';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';
import type { useUserPicker } from './useUserPicker';

type Props = Omit<PickerFrameProps, 'visible'> & {
  picker: ReturnType<typeof useUserPicker>;
  sections: { title?: string; data: IssueUser[] }[];
  renderUser: (user: IssueUser, place: { isFirst: boolean; isLast: boolean }) => ReactElement;
  /** Stands between the search and the users, and scrolls along. */
  children?: ReactNode;
};

/** What both user pickers share: a search and the people below it. */
export function PeopleDialog({ picker, sections, renderUser, children, ...frame }: Props) {
  const { users, search, setSearch } = picker;
  return (
    <PickerFrame visible {...frame}>
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={
          <>
            <SearchBar
              search={search}
              callBackHandler={(type, text) =>
                type === constants.callBackType.didSearchTextChanged && setSearch(text)
              }
            />
            {children}
          </>
        }
        ListEmptyComponent={
          users ? (
            <Text style={{ margin: 20, textAlign: 'center', color: Colors.gunPowder }}>
              {strings.errors.noDataAvailable}
            </Text>
          ) : (
            <NotLoaded {...picker} />
          )
        }
        renderSectionHeader={({ section }) =>
          section.title ? (
            <Text style={{ paddingVertical: 10, fontWeight: '700' }}>{section.title}</Text>
          ) : null
        }
        renderItem={({ item, index, section }) =>
          renderUser(item, { isFirst: index === 0, isLast: index === section.data.length - 1 })
        }
      />
    </PickerFrame>
  );
}
