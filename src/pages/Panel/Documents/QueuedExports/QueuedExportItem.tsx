import { Icon } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { FactBlock } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { toDateTimeText } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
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
  const timeLeft = useNow(() => dayjs(estimatedRemoveTime).fromNow());
  const isDone = status === 'Succeed';
  const color = colors[status] ?? Colors.governorBay;
  const reasons: Record<string, string> = {
    Failed: item.errorMessage || strings.errors.unexpectedError,
    Cancelled: texts.cancelledByUser,
  };
  return (
    <ListItem
      isCard
      title={item.responseEntityName || item.scheduledTaskDisplayName}
      rightItem={
        <>
          <Icon source={isDone ? 'arrow-down-circle' : 'alert-circle-outline'} size={18} color={color} />
          <Text style={{ fontSize: 15, lineHeight: 20, color }}>
            {getText(`enums.status.${status}`) ?? status}
          </Text>
        </>
      }
      rows={
        <>
          <KeyValueRow title={texts.queuedOn} value={toDateTimeText(item.createdTime)} />
          <KeyValueRow
            isPlain
            title={texts.type}
            value={getText(`queuedExports.taskTypes.${item.scheduledTaskType}`)}
          />
          {!!estimatedRemoveTime && (
            <KeyValueRow value={strings.formatString(texts.willBeRemovedIn, timeLeft)} />
          )}
          {isDone ? (
            <FactBlock>
              <OutlineButton
                isSmall
                title={texts.downloadNow}
                titleColor={Colors.governorBay}
                borderColor={Colors.governorBay}
                isLoading={isBusy}
                onPress={onDownload}
              />
            </FactBlock>
          ) : (
            <KeyValueRow value={reasons[status] ?? texts.notYetAvailable} />
          )}
        </>
      }
    />
  );
}
