import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/dates/DatePicker';
import type { TagOptions } from '#/components/documents/TagsField';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { useToday } from '#/frame/useNow';
import { BookingTime } from './BookingTime';
import type { ClosureValues } from './closureForm';
import { NotesCards } from './NotesCards';
import { TimeZone } from './TimeZone';
import type { AmenityTimes } from './useAvailability';

type Props = {
  form: Form<ClosureValues>;
  times: AmenityTimes;
  /** Only notes and tags can be changed. */
  isTimeFixed?: boolean;
  tagOptions: TagOptions;
};

/** When an amenity is closed, and why. */
export function ClosureFields({ form, times, isTimeFixed, tagOptions }: Props) {
  const { values, change } = form;
  const today = useToday();
  const { closureCreate, create } = strings.amenities.reservation;
  const { from, to } = strings.profileSettings.row;
  const half = { flex: 1 };

  return (
    <>
      <GenericCard title={closureCreate.closingTime}>
        <SegmentedControlTabWithIcon
          useTranslation
          values={['Range', 'Slot']}
          selectedIndex={values.isTimeRange ? 0 : 1}
          onTabPress={(index) => change({ isTimeRange: index === 0 })}
          disabled={isTimeFixed}
          containerStyle={{ marginBottom: 10 }}
        />
        {values.isTimeRange ? (
          <View style={{ gap: 10 }}>
            <View style={{ flexDirection: 'row', gap: 10 }}>
              <View style={half}>
                <DatePicker
                  formTitle={create.startDate}
                  placeholder={from}
                  value={values.startDate}
                  minDate={today}
                  onValueChange={(date) => change({ startDate: date.format('YYYY-MM-DD'), endDate: null })}
                  disabled={isTimeFixed}
                />
              </View>
              <View style={half}>
                <DatePicker
                  mode="time"
                  formTitle={create.startTime}
                  value={values.startTime}
                  onValueChange={(startTime) => change({ startTime })}
                  disabled={isTimeFixed}
                />
              </View>
            </View>
            <View style={{ flexDirection: 'row', gap: 10 }}>
              <View style={half}>
                <DatePicker
                  formTitle={create.endDate}
                  placeholder={to}
                  value={values.endDate}
                  minDate={values.startDate}
                  onValueChange={(date) => change({ endDate: date.format('YYYY-MM-DD') })}
                  disabled={isTimeFixed}
                />
              </View>
              <View style={half}>
                <DatePicker
                  mode="time"
                  formTitle={create.endTime}
                  value={values.endTime}
                  onValueChange={(endTime) => change({ endTime })}
                  disabled={isTimeFixed}
                />
              </View>
            </View>
            <TimeZone times={times} />
          </View>
        ) : (
          <BookingTime times={times} disabled={isTimeFixed} />
        )}
      </GenericCard>
      <NotesCards
        publicTitle={closureCreate.publicNote}
        publicHint={create.visibleToPublic}
        publicNote={form.field('publicNotes')}
        internalNotes={form.field('internalNotes')}
        tags={form.field('tags')}
        tagOptions={tagOptions}
      />
    </>
  );
}
