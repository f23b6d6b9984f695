import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { TextLabel } from '#/components/labels/TextLabel';
import { TipsRow } from '#/components/labels/TipsRow';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import type { CallLogJson } from '../CallLog';
import { CallLog } from '../CallLog';
import { CallService } from '../CallService';
import { callLogs } from '../leadSlices';
import { LogCaller } from './LogCaller';
import { LogContent } from './LogContent';
import { LogRows } from './LogRows';
import { subStatusesOf } from './subStatuses';

/** Status and tags stand in the form. */
const told: ComponentProps<typeof LogRows>['names'] = [
  'name',
  'lead',
  'building',
  'callStatus',
  'receivedOn',
  'forwarded',
  'duration',
  'channel',
  'tracking',
];

/** A call or text, and how far the team is with it. */
export default function LogDetails({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const loader = useLoader();
  const record = useRecord<CallLogJson>(new DataService(CallLog), id);
  const { submit, isBusy } = useSubmit();
  const log = record.data;
  const form = useForm<Partial<CallLogJson>>(log ?? {});
  if (!log) return <NotLoaded {...record} />;

  const status = form.values.status === 'Open' ? 'Open' : 'Closed';
  const options = subStatusesOf(log, status);
  /** The one before may belong to the other status. */
  const subStatusId = (options.find(({ value }) => value === form.values.subStatusId) ?? options[0])?.value;

  function save() {
    if (!subStatusId)
      return loader.setStatus(STATUS.ERROR, 0, strings.callsAndTextsLogs.pleaseSelectSubStatus);
    const shown = { ...log, internalNote: form.shown.internalNote };
    submit(() => CallService.update(id, shown, { ...form.changes, status, subStatusId }), {
      success: strings.common.updateSuccessful,
      async onDone() {
        dispatch(callLogs.actions.reload());
        await record.reload();
        form.reset();
      },
    });
  }

  const texts = strings.callsAndTextsLogs.rows;
  const statuses = ['Open', 'Closed'] as const;
  return (
    <FormPage onSave={isBusy ? undefined : save}>
      <GenericCard>
        <View style={{ marginBottom: 10 }}>
          <LogCaller log={log} />
        </View>
        <LogContent log={log} />
        <LogRows log={log} names={told} />
      </GenericCard>
      <GenericCard>
        <TextLabel title={texts.logStatus} />
        <CustomSegmentedControlTab
          values={statuses.map((one) => strings.enums.status[one])}
          selectedIndex={statuses.indexOf(status)}
          onTabPress={(index) => form.change({ status: statuses[index] })}
          containerStyle={{ width: '100%' }}
        />
        <FormModalRow
          type={RowType.Select}
          title={texts.logSubStatus}
          options={options}
          value={subStatusId}
          onValueChange={(value: number) => form.change({ subStatusId: value })}
        />
        <TagsField showsByDefault {...form.field('tags')} />
        <View>
          <TipsRow title={strings.inquiryDetail.information.notesCard.hidden} />
          <FormModalRow type={RowType.Note} withoutTitle {...form.field('internalNote')} />
        </View>
      </GenericCard>
    </FormPage>
  );
}
