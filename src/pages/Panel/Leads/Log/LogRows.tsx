import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { secondsToHHMMSS, toDateTimeText } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { CallLogJson } from '../CallLog';
import { CallStatusTag } from './CallStatusTag';

type Name =
  | 'building'
  | 'callStatus'
  | 'channel'
  | 'duration'
  | 'forwarded'
  | 'lead'
  | 'name'
  | 'receivedOn'
  | 'tags'
  | 'tracking';

/** What is known of a call or text, in the given order. A call that is very short or long stands out. */
export function LogRows({ log, names }: { log: CallLogJson; names: Name[] }) {
  const { recordType, callDuration: seconds, callTextStatus } = log;
  const texts = strings.callsAndTextsLogs.rows;
  const isText = recordType === 'Text';
  const row = (title: string, value?: string | null, props?: object) =>
    !!value && <KeyValueRow isPlain title={title} value={value} {...props} />;
  const labelled = { isPlain: false };

  const rows: Record<Name, () => ReactNode> = {
    receivedOn: () => row(texts.receivedOn, toDateTimeText(log.receivedOn)),
    name: () => row(isText ? texts.texterName : texts.callerName, log.callerName),
    lead: () => row(texts.leadContactId, log.leadContactName, labelled),
    building: () => row(texts.building, log.buildingName),
    duration: () =>
      !isText &&
      !!seconds &&
      row(texts.callDuration, secondsToHHMMSS(seconds), {
        valueColor: seconds < 30 || seconds >= 120 ? Colors.error : undefined,
      }),
    forwarded: () => row(texts.forwardedPhone, log.forwardedPhone, { isPhone: true }),
    callStatus: () =>
      !!callTextStatus && (
        <KeyValueRow
          isPlain
          title={isText ? texts.textStatus : texts.callTextStatus}
          viewValue={<CallStatusTag status={callTextStatus} />}
        />
      ),
    channel: () => row(texts.listingChannelName, log.listingChannelName),
    tags: () => row(texts.tags, log.tags?.join(', ')),
    tracking: () => row(texts.trackingNumber, log.trackingNumber, labelled),
  };
  return names.map((name) => <Fragment key={name}>{rows[name]()}</Fragment>);
}
