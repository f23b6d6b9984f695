import { ScrollView, View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { DayEntry } from '../EmployeeTimeService';
import { EntryRow } from '../EntryRow';

type Props = { entry?: DayEntry; onClose: () => void };

/** Tells of an entry that can't be changed any more: who approved it, and which bill it is on. */
export function EntryInfo({ entry, onClose }: Props) {
  const texts = strings.teamTime.timeEntry;
  const line = (title: string, value?: string | null, date?: string | null) =>
    !!value && (
      <View style={{ paddingHorizontal: 15 }}>
        <Separator />
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 10, paddingVertical: 5 }}>
          <Text style={{ color: Colors.MONO_2 }}>{title}</Text>
          <View style={{ flexShrink: 1, alignItems: 'flex-end' }}>
            <Text>{value}</Text>
            <Text style={{ color: Colors.MONO_2 }}>{toDateDisplayFormat(date, 'll')}</Text>
          </View>
        </View>
      </View>
    );
  return (
    <BottomModal isVisible={!!entry} onBackdropPress={onClose} onBackButtonPress={onClose}>
      {entry && (
        <ScrollView>
          <IconBtn
            icon="close"
            size={26}
            label={strings.common.Close}
            onPress={onClose}
            style={{ alignSelf: 'flex-end', margin: 5 }}
          />
          <EntryRow isWhole entry={{ ...entry, notes: null }} minutes={entry.totalWorkedTimeInMinutes ?? 0} />
          {line(texts.approvedBy, entry.approvedByUserName, entry.approvedTime)}
          {line(texts.billNumber, entry.invoiceBillNumber, entry.billingDate)}
          {!!entry.notes && (
            <View style={{ paddingHorizontal: 15 }}>
              <Separator />
              <Text>{entry.notes}</Text>
            </View>
          )}
        </ScrollView>
      )}
    </BottomModal>
  );
}
