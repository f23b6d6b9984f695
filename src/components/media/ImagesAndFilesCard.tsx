import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { pressed } from '#/components/buttons/pressed';
import { GenericCard } from '#/components/cards/GenericCard';
import { SelectDropdownComponent } from '#/components/pickOne/SelectDropdownComponent';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { isImage } from '#/network/files';
import type { ImageOrFile } from './ImageAndFileList';
import { ImageAndFileList } from './ImageAndFileList';

type Entry = ImageOrFile & {
  id: number;
  /** Tenants see it too. */
  isVisible: boolean;
};

type Props = {
  title: string;
  images: Entry[];
  /** A picture can stand among them. */
  documents: Entry[];
  onRemoveImage?: (id: number) => void;
  /** Opens or removes a document. */
  onFile: (action: 'didOpenFile' | 'didRemoveFile', file: Entry) => void;
};

type Kind = 'ALL' | 'IMAGE' | 'FILE';

/** The images and files of a record: all of them, or those that the filters leave. */
export function ImagesAndFilesCard({ title, images, documents, onRemoveImage, onFile }: Props) {
  const [kind, setKind] = useState<Kind>('ALL');
  const [forTenants, setForTenants] = useState<boolean | null>(null);
  const { internal, external } = strings.ticketDetail.row;
  const { All, Images, Files, NoFilesFounded } = strings.common;

  const shown = [
    // The name of a picture needn't tell that it is one.
    ...images.map((file) => ({ ...file, contentType: 'image', isDocument: false })),
    ...documents.map((file) => ({ ...file, isDocument: true })),
  ].filter(({ isVisible }) => forTenants === null || isVisible === forTenants);
  const lists = { ALL: shown, IMAGE: shown.filter(isImage), FILE: shown.filter((file) => !isImage(file)) };
  const names = { ALL: All, IMAGE: Images, FILE: Files };

  return (
    <GenericCard title={title}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 10 }}>
        {(['ALL', 'IMAGE', 'FILE'] as const).map((one) => {
          const isSelected = one === kind;
          return (
            <TouchableOpacity
              key={one}
              accessibilityRole="button"
              {...pressed(isSelected)}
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
          data={[All, internal, external]}
          onSelect={(_, index) => setForTenants([null, false, true][index])}
        />
      </View>
      {!lists[kind].length && <Text style={{ color: Colors.MONO_2 }}>{NoFilesFounded}</Text>}
      <ImageAndFileList<(typeof shown)[number]>
        data={lists[kind]}
        noTitle
        // A picture may be attached as a document, which has an id of its own kind.
        onRemoveImage={
          onRemoveImage &&
          ((_, file) =>
            file.isDocument ? onFile(constants.callBackType.didRemoveFile, file) : onRemoveImage(file.id))
        }
        onFileHandler={onFile}
      />
    </GenericCard>
  );
}
