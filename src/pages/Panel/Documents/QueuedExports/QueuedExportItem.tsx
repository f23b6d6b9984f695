import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { InfoLabel } from '#/components/theme/InfoLabel';
import { OutlineButton } from '#/components/theme/OutlineButton';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { dayjs } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { QueuedExport } from '../queuedExports';

const colors: Record<string, string> = {
  Failed: Colors.red,
  Cancelled: Colors.grey,
  Succeed: Colors.mountainMeadow,
};

type Props = { item: QueuedExport; isBusy: boolean; onDownload: () => void };

export function QueuedExportItem({ item, isBusy, onDownload }: Props) {
  const texts = strings.queuedExports;
  const { scheduledTaskStatus: status, estimatedRemoveTime } = item;
  const isDone = status === 'Succeed';
  const color = colors[status] ?? Colors.governorBay;
  const reasons: Record<string, string> = {
    Failed: item.errorMessage || strings.errors.unexpectedError,
    Cancelled: texts.cancelledByUser,
  };
  return (
    <ListItem
      isCard
      rows={
        <>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 5 }}>
            <Icon source={isDone ? 'arrow-down-circle' : 'alert-circle-outline'} size={20} color={color} />
            <Text style={{ color }}>{getText(`enums.status.${status}`) ?? status}</Text>
          </View>
          <KeyValueRow
            title={texts.queuedOn}
            value={toDateDisplayFormat(item.createdTime, constants.date.fullFormat)}
          />
          <KeyValueRow title={texts.title} value={item.responseEntityName || item.scheduledTaskDisplayName} />
          <KeyValueRow
            title={texts.type}
            value={getText(`queuedExports.taskTypes.${item.scheduledTaskType}`)}
          />
          {!!estimatedRemoveTime && (
            <InfoLabel
              text={strings.formatString(texts.willBeRemovedIn, dayjs(estimatedRemoveTime).fromNow())}
            />
          )}
          {isDone ? (
            <OutlineButton
              title={texts.downloadNow}
              titleColor={Colors.governorBay}
              borderColor={Colors.governorBay}
              isLoading={isBusy}
              onPress={onDownload}
            />
          ) : (
            <KeyValueRow value={reasons[status] ?? texts.notYetAvailable} />
          )}
        </>
      }
    />
  );
}
