import { TouchableOpacity, View } from 'react-native';
import { Tag } from '#/components/cards/Tag';
import { TagOutline } from '#/components/cards/TagOutline';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { IconBtn } from '#/components/theme/IconBtn';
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
  const text = { color: Colors.label };
  const bold = { color: Colors.gunPowder, fontWeight: '700' } as const;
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
        <View style={{ gap: 4 }}>
          <Text style={text}>
            {texts.uploadedOn} <Text style={bold}>{toDateDisplayFormat(addedDate, 'LL')}</Text>
          </Text>
          {!!uploadedUserName && (
            <Text style={text}>
              {texts.by} <Text style={bold}>{uploadedUserName}</Text>
            </Text>
          )}
          {onOpenOwner && !isUnavailable && (
            <TouchableOpacity
              role="link"
              accessibilityLabel={`${texts.seeParentList} ${fileName ?? ''}`}
              onPress={onOpenOwner}
              hitSlop={8}
              style={{ alignSelf: 'flex-start' }}
            >
              <Text style={{ color: primary, textDecorationLine: 'underline' }}>{texts.seeParentList}</Text>
            </TouchableOpacity>
          )}
          {!!documentComment && <Text style={[text, { fontStyle: 'italic' }]}>{documentComment}</Text>}
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 }}>
            {!!documentType && (
              <TagOutline
                color={typeColors[documentType] ?? 'pink'}
                text={getText(`managerDocuments.documentType.${documentType}`) ?? documentType}
              />
            )}
            {visibleToTenants && (
              <Tag text={texts.filter.visibleToTenants} textColor="#e17300" backgroundColor="#ffd591" />
            )}
          </View>
        </View>
      }
    />
  );
}
