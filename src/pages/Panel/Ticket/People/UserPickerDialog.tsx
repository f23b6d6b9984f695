import type { ReactElement } from 'react';
import { SectionList } from 'react-native';
import type { PickerFrameProps } from '#/components/pickers/PickerFrame';
import { PickerFrame } from '#/components/pickers/PickerFrame';
import { Colors } from '#/components/theme/Colors';
import { Spinner } from '#/components/theme/Spinner';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';

type Props = PickerFrameProps & {
  /** Scrolls along above the users. */
  header: ReactElement;
  sections: { title?: string; data: IssueUser[] }[];
  isLoading: boolean;
  renderUser: (user: IssueUser, place: { isFirst: boolean; isLast: boolean }) => ReactElement;
};

/** What both user pickers share. */
export function UserPickerDialog({ header, sections, isLoading, renderUser, ...frame }: Props) {
  return (
    <PickerFrame {...frame}>
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={header}
        ListEmptyComponent={
          isLoading ? (
            <Spinner style={{ margin: 20 }} />
          ) : (
            <Text style={{ margin: 20, textAlign: 'center', color: Colors.gunPowder }}>
              {strings.errors.noDataAvailable}
            </Text>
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
