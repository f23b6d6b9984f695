import { useState } from 'react';
import { View } from 'react-native';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { DatePicker } from '#/components/dates/DatePicker';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { Separator } from '#/components/labels/Separator';
import { Sample } from '#/components/Sample';
import type { Dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { BottomModal } from './BottomModal';
import { ConfirmModal } from './ConfirmModal';
import { ModalBar } from './ModalBar';
import { ModalCancelDoneBar } from './ModalCancelDoneBar';
import { SearchModalBar } from './SearchModalBar';

export default function SheetSamples() {
  const [isOpen, setIsOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [day, setDay] = useState<Dayjs>();
  const [note, setNote] = useState('');
  const press = () => {};
  const close = () => setIsOpen(false);
  const { Details, view, date, internalNotes } = strings.common;
  return (
    <>
      <Sample name="ModalBar" when="Heads a sheet that filters, or a page inside a sheet.">
        <ModalBar isSingle onCancel={press} onClearAll={press} onDone={press} />
        <Separator />
        <ModalBar title={Details} onBack={press} onDone={press} />
      </Sample>
      <Sample name="SearchModalBar" when="Under the field of a sheet that only searches.">
        <SearchModalBar onCancel={press} onDone={press} />
      </Sample>
      <Sample name="ModalCancelDoneBar" when="Heads a sheet to choose from.">
        <ModalCancelDoneBar onCancel={press} onDone={press} />
        <Separator />
        <ModalCancelDoneBar onCancel={press} onClearAll={press} onDone={press} />
        <Separator />
        <ModalCancelDoneBar modalLeftTitle={Details} isUseCloseIcon onDone={press} />
      </Sample>
      <Sample name="BottomModal" when="Needs more room than a dialog: a long list, a search, filters.">
        <SecondaryButton title={view} onPress={() => setIsOpen(true)} />
      </Sample>
      <Sample
        name="ConfirmModal"
        when="A question that mustn’t be closed by accident; showConfirm asks the others."
      >
        <SecondaryButton title="Cancel the reservation" onPress={() => setIsAsking(true)} />
      </Sample>
      <BottomModal isVisible={isOpen} onBackdropPress={close} onBackButtonPress={close}>
        <ModalBar title={Details} onBack={close} onDone={close} />
        <View style={{ flex: 1, padding: 20 }}>
          <DatePicker formTitle={date} value={day} onValueChange={setDay} />
          <MultilineInput placeholder={internalNotes} value={note} onValueChange={setNote} />
        </View>
      </BottomModal>
      <ConfirmModal
        visible={isAsking}
        title="Cancel the reservation?"
        message="It can't be brought back."
        cancelText="No"
        confirmText="Yes"
        onCancel={() => setIsAsking(false)}
        onConfirm={() => setIsAsking(false)}
      />
    </>
  );
}
