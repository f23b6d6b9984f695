import { useState } from 'react';
import { View } from 'react-native';
import { PhoneNumber } from '#/components/forms/PhoneNumber';
import { SelectButton } from '#/components/forms/SelectButton';
import { YearMonthPicker } from '#/components/forms/YearMonthPicker';
import { Sample } from '#/components/Sample';
import { ConfirmModal } from '#/components/theme/ConfirmModal';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { ImageAndFileList } from './ImageAndFileList';
import type { MixedFileItem } from './MixedFilesList';
import { MixedFilesList } from './MixedFilesList';

const picture = (color: string) =>
  `data:image/svg+xml;utf8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${color}"/><circle cx="200" cy="150" r="80" fill="white"/></svg>`,
  )}`;

const files = [
  { id: 1, url: picture('teal'), fileName: 'kitchen.png', canDelete: true, isFeatured: true },
  { id: 2, url: '', fileName: 'a-very-long-invoice-name.pdf' },
  { id: 3, url: picture('coral'), fileName: 'sink.png' },
];

export default function MediaSamples() {
  const [chosen, setChosen] = useState<MixedFileItem[]>([]);
  const [phone, setPhone] = useState('+15145551000');
  const [month, setMonth] = useState([2026, 3]);
  const [option, setOption] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const options = ['One', 'Two', 'Three'].map((name) => ({ name, value: name }));
  return (
    <View>
      <Sample name="ImageAndFileList">
        <ImageAndFileList data={files} onRemoveImage={() => {}} />
      </Sample>
      <Sample name="MixedFilesList">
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
          onRemove={(index) => setChosen(chosen.filter((_, position) => position !== index))}
        />
      </Sample>
      <Sample name="PhoneNumber">
        <PhoneNumber value={phone} onChangeFormattedText={setPhone} placeholder="Phone number" />
      </Sample>
      <Sample name="YearMonthPicker">
        <YearMonthPicker
          selectedYear={month[0]}
          selectedMonth={month[1]}
          startYear={2020}
          endYear={2030}
          confirm={(...chosenMonth) => setMonth(chosenMonth)}
        />
      </Sample>
      <Sample name="SelectButton">
        <SelectButton
          mode="select"
          title="Choose"
          value={option}
          options={options}
          onValueChange={setOption}
        />
        <SelectButton mode="createTicket" btnTitle="Create" options={options} onValueChange={setOption} />
        <SelectButton mode="PrintIssueMemo" btnTitle="Print" options={options} onValueChange={setOption} />
      </Sample>
      <PrimaryButton title="ConfirmModal" onPress={() => setIsAsking(true)} />
      <ConfirmModal
        visible={isAsking}
        title="Cancel the reservation?"
        message="It can't be brought back."
        cancelText="No"
        confirmText="Yes"
        onCancel={() => setIsAsking(false)}
        onConfirm={() => setIsAsking(false)}
      />
    </View>
  );
}
