import { View } from 'react-native';
import { FactBlock, FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StatusTag } from '#/components/labels/StatusTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { toDateTimeText } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { CallLogRow } from '../CallLog';
import { LogCaller } from './LogCaller';
import { LogContent } from './LogContent';
import { LogRows } from './LogRows';

/** A call or text in the list. */
export function LogListItem({ item: log, isUnavailable }: ListRowProps<CallLogRow>) {
  const texts = strings.callsAndTextsLogs.rows;
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={() => NavigationManager.panel.push('CallsAndTextLogsDetails', log)}
      rows={
        <>
          <FactBlock>
            <View style={{ flexDirection: 'row', gap: 8 }}>
              <LogCaller log={log} />
              <StatusTag label={texts.status} text={log.status} />
            </View>
          </FactBlock>
          <FactLine>
            <KeyValueRow isPlain title={texts.logSubStatus} value={log.subStatus} />
            <KeyValueRow isPlain isAmount title={texts.receivedOn} value={toDateTimeText(log.receivedOn)} />
          </FactLine>
          <FactBlock>
            <LogContent log={log} />
          </FactBlock>
          <FactLine wraps>
            <LogRows log={log} names={['callStatus', 'duration', 'forwarded']} />
          </FactLine>
          <LogRows log={log} names={['name', 'lead', 'building', 'channel', 'tags', 'tracking']} />
        </>
      }
    />
  );
}
