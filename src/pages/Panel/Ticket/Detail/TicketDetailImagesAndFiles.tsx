import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { ImageAndFileList } from '#/components/media/ImageAndFileList';
import { SelectDropdownComponent } from '#/components/pickers/SelectDropdownComponent';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { DocumentModel } from '#/core/records/DocumentModel';
import { strings } from '#/core/texts/strings';
import { isImage } from '#/network/files';
import type { Issue } from '../Issue';
import { IssueImage } from '../IssueImage';
import type { FileHandler } from './FileHandler';

type Kind = 'ALL' | 'IMAGE' | 'FILE';

type Props = { ticket: Issue; onRemoveImage?: (id: number | string) => void; onFile: FileHandler };

/** All images and files of the ticket, or those that the filters leave. */
export function TicketDetailImagesAndFiles({ ticket, onRemoveImage, onFile }: Props) {
  const [kind, setKind] = useState<Kind>('ALL');
  const [forTenants, setForTenants] = useState<boolean | null>(null);
  const { row } = strings.ticketDetail;
  const { All, Images, Files, NoFilesFounded } = strings.common;

  const uploaders = ['Manager', 'Tenant'] as const;
  const images = uploaders.flatMap((one) => IssueImage.fromJsonArrayByUserType(ticket.images, one));
  const documents = uploaders.flatMap((one) => DocumentModel.fromJsonArrayByUserType(ticket.documents, one));
  const shown = [
    ...images.map((file) => ({ ...file, isVisible: !!file.isVisibleToTenants })),
    ...documents.map((file) => ({ ...file, isVisible: !!file.visibleToTenants })),
  ].filter(({ isVisible }) => forTenants === null || isVisible === forTenants);
  const lists = { ALL: shown, IMAGE: shown.filter(isImage), FILE: shown.filter((file) => !isImage(file)) };
  const names = { ALL: All, IMAGE: Images, FILE: Files };

  return (
    <GenericCard title={row.imagesAndFiles}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 10 }}>
        {(['ALL', 'IMAGE', 'FILE'] as const).map((one) => {
          const isSelected = one === kind;
          return (
            <TouchableOpacity
              key={one}
              role="button"
              aria-selected={isSelected}
              onPress={() => setKind(one)}
              style={{
                height: 36,
                justifyContent: 'center',
                paddingHorizontal: 12,
                borderWidth: 1,
                borderRadius: 18,
                borderColor: isSelected ? Colors.jacksonPurple : Colors.MONO_2,
                backgroundColor: isSelected ? Colors.jacksonPurple : 'white',
              }}
            >
              <Text style={{ fontSize: 14, color: isSelected ? 'white' : Colors.MONO_2 }}>
                {`${names[one]} (${lists[one].length})`}
              </Text>
            </TouchableOpacity>
          );
        })}
        <SelectDropdownComponent
          data={[All, row.internal, row.external]}
          onSelect={(_, index) => setForTenants([null, false, true][index])}
        />
      </View>
      {!shown.length && <Text style={{ color: Colors.MONO_2 }}>{NoFilesFounded}</Text>}
      <ImageAndFileList data={lists[kind]} noTitle onRemoveImage={onRemoveImage} onFileHandler={onFile} />
    </GenericCard>
  );
}
