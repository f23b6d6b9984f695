import { useState } from 'react';
import { View } from 'react-native';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Sample } from '#/components/Sample';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { AndroidPicker } from './AndroidPicker';
import { DocumentItem } from './DocumentItem';
import { ImageAndFileList } from './ImageAndFileList';
import { ImageList } from './ImageList';
import { ImagePicker } from './ImagePicker';
import { ImageSlider } from './ImageSlider';
import { ImagesAndFilesCard } from './ImagesAndFilesCard';
import { ImagesCard } from './ImagesCard';
import type { MixedFileItem } from './MixedFilesList';
import { MixedFilesList } from './MixedFilesList';

const picture = (color: string) =>
  `data:image/svg+xml;utf8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${color}"/><circle cx="200" cy="150" r="80" fill="white"/></svg>`,
  )}`;

const pictures = [
  { id: 1, url: picture('teal'), fileName: 'kitchen.png', canDelete: true, isFeatured: true },
  { id: 3, url: picture('coral'), fileName: 'sink.png' },
];
const invoice = { id: 2, url: '', fileName: 'a-very-long-invoice-name.pdf' };

export default function MediaSamples() {
  const [chosen, setChosen] = useState<MixedFileItem[]>([]);
  const [photo, setPhoto] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <View>
      <Sample name="ImageSlider" when="The pictures of a place, large, at the top of its page.">
        <View style={{ marginHorizontal: -20 }}>
          <ImageSlider images={pictures.map(({ url }) => url)} />
        </View>
      </Sample>
      <Sample name="ImageList" when="Pictures only, small.">
        <ImageList data={pictures} onRemove={() => {}} />
      </Sample>
      <Sample name="ImagesCard" when="The same as a card of its own.">
        <ImagesCard cardTitle="Receipts" images={pictures} />
      </Sample>
      <Sample name="ImageAndFileList" when="Pictures and files that are stored already.">
        <ImageAndFileList data={[pictures[0], invoice, pictures[1]]} onRemoveImage={() => {}} />
      </Sample>
      <Sample name="ImagesAndFilesCard" when="The same as a card that filters them.">
        <ImagesAndFilesCard
          title="Images and files"
          images={pictures.map((picture) => ({ ...picture, isVisible: true }))}
          documents={[{ ...invoice, isVisible: false }]}
          onFile={() => {}}
        />
      </Sample>
      <Sample name="MixedFilesList" when="Pictures and files that a form is about to send.">
        <MixedFilesList
          files={chosen}
          withAddButton
          canUploadDocument
          maxDocuments={5}
          maxImages={8}
          maxTotal={13}
          uploadFile={({ uri, fileName }, isImage) =>
            setChosen([...chosen, { url: uri, fileName, isImage, isFileImage: isImage }])
          }
          onRemove={(_index, file) => setChosen(chosen.filter((one) => one !== file))}
        />
      </Sample>
      <Sample name="DocumentItem" when="A row of a list of documents.">
        <DocumentItem
          isCard
          isShort
          enableRemove
          document={{
            fileName: 'Lease.pdf',
            addedDate: '2026-03-05',
            uploadedUserName: 'Zoé',
            tags: ['Signed'],
          }}
          callBackHandler={() => {}}
        />
      </Sample>
      <Sample name="ImagePicker" when="One photo, from a button of one’s own.">
        <ImagePicker onSelected={({ fileName }) => setPhoto(fileName)}>
          {(start) => <SecondaryButton title={strings.filePicker.imageNoVide} onPress={start} />}
        </ImagePicker>
        <Text>{photo}</Text>
      </Sample>
      <Sample name="AndroidPicker" when="Asks whether a picture comes from the camera or the library.">
        <SecondaryButton title={strings.filePicker.imageNoVide} onPress={() => setIsChoosing(true)} />
      </Sample>
      {isChoosing && <AndroidPicker onSelect={() => {}} onDismiss={() => setIsChoosing(false)} />}
    </View>
  );
}
