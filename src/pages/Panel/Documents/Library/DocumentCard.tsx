import { TouchableOpacity } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { factText } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Tag } from '#/components/labels/Tag';
import { TagOutline } from '#/components/labels/TagOutline';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { ManagerDocumentRow } from '../ManagerDocument';

const typeColors: Record<string, string> = {
  BuildingDocument: 'purple',
  UnitDocument: 'green',
  TenantDocument: 'blue',
  LeaseClauseDocument: 'cyan',
  EmployeeDocument: 'orange',
  LandlordDocument: 'red',
};

type Props = ListRowProps<ManagerDocumentRow> & {
  onOpen: () => void;
  /** Goes to what the document belongs to. */
  onOpenOwner?: () => void;
};

export function DocumentCard({ item: document, isUnavailable, onOpen, onOpenOwner }: Props) {
  const { primary } = useAppTheme().colors;
  const texts = strings.managerDocuments;
  const { fileName, addedDate, uploadedUserName, documentComment, documentType, visibleToTenants } = document;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={fileName}
      rightItem={
        <IconBtn
          icon="download"
          label={`${strings.card.download} ${fileName ?? ''}`}
          color={primary}
          onPress={onOpen}
        />
      }
      rows={
        <>
          <KeyValueRow title={texts.uploadedOn} value={toDateDisplayFormat(addedDate, 'LL')} />
          <KeyValueRow title={texts.by} value={uploadedUserName} />
          {onOpenOwner && !isUnavailable && (
            <KeyValueRow
              viewValue={
                <TouchableOpacity
                  accessibilityRole="link"
                  accessibilityLabel={`${texts.seeParentList} ${fileName ?? ''}`}
                  onPress={onOpenOwner}
                  style={{ paddingVertical: 12, marginVertical: -12 }}
                >
                  <Text style={[factText, { color: primary, textDecorationLine: 'underline' }]}>
                    {texts.seeParentList}
                  </Text>
                </TouchableOpacity>
              }
            />
          )}
          <KeyValueRow value={documentComment} />
          {!!documentType && (
            <KeyValueRow
              viewValue={
                <TagOutline
                  color={typeColors[documentType] ?? 'pink'}
                  text={getText(`managerDocuments.documentType.${documentType}`) ?? documentType}
                />
              }
            />
          )}
          {visibleToTenants && (
            <KeyValueRow viewValue={<Tag text={texts.filter.visibleToTenants} tagColor="orange" />} />
          )}
        </>
      }
    />
  );
}
