import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StatusTag } from '#/components/cards/StatusTag';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { secondsToHHMMSS, toDateTimeText } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { CallLogJson } from '../CallLog';
import { CallStatusTag } from './CallStatusTag';

const orders = {
  list: [
    'status',
    'receivedOn',
    'name',
    'lead',
    'building',
    'duration',
    'forwarded',
    'callStatus',
    'channel',
    'tags',
    'tracking',
  ],
  /** Status and tags stand in its form. */
  details: [
    'name',
    'lead',
    'building',
    'callStatus',
    'receivedOn',
    'forwarded',
    'duration',
    'channel',
    'tracking',
  ],
} as const;

type Name = (typeof orders)['list'][number];

/** What is known of a call or text. A call that is very short or long stands out. */
export function LogRows({ log, of }: { log: CallLogJson; of: keyof typeof orders }) {
  const { recordType, status, subStatus, callDuration: seconds, callTextStatus, tags } = log;
  const texts = strings.callsAndTextsLogs.rows;
  const isText = recordType === 'Text';
  const text = (title: string, value?: string | null, isPhone = false) => (
    <KeyValueRow title={title} value={value} isPhone={isPhone} isPlain={plain.includes(title)} />
  );

  const plain = [
    texts.receivedOn,
    texts.callerName,
    texts.texterName,
    texts.building,
    texts.listingChannelName,
    texts.tags,
  ];

  const rows: Record<Name, () => ReactNode> = {
    status: () =>
      !!status && (
        <KeyValueRow
          isPlain
          title={texts.status}
          viewValue={
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
              <StatusTag text={status} />
              {!!subStatus && <Text style={[cardStyles.value, { fontSize: 15 }]}>{`-  ${subStatus}`}</Text>}
            </View>
          }
        />
      ),
    receivedOn: () => text(texts.receivedOn, toDateTimeText(log.receivedOn)),
    name: () => text(isText ? texts.texterName : texts.callerName, log.callerName),
    lead: () => text(texts.leadContactId, log.leadContactName),
    building: () => text(texts.building, log.buildingName),
    duration: () =>
      !isText &&
      !!seconds && (
        <KeyValueRow
          isPlain
          title={texts.callDuration}
          value={secondsToHHMMSS(seconds)}
          valueColor={seconds < 30 || seconds >= 120 ? Colors.error : undefined}
        />
      ),
    forwarded: () => text(texts.forwardedPhone, log.forwardedPhone, true),
    callStatus: () =>
      !!callTextStatus && (
        <KeyValueRow
          isPlain
          title={isText ? texts.textStatus : texts.callTextStatus}
          viewValue={<CallStatusTag status={callTextStatus} />}
        />
      ),
    channel: () => text(texts.listingChannelName, log.listingChannelName),
    tags: () => text(texts.tags, tags?.join(',')),
    tracking: () => text(texts.trackingNumber, log.trackingNumber),
  };
  return orders[of].map((name) => <Fragment key={name}>{rows[name]()}</Fragment>);
}
