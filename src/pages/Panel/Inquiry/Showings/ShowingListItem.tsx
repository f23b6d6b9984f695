import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { dayjs, readDate } from '#/core/dates';
import { getTimeDiffString, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import type { ShowingRow } from '../Showing';
import { dayOfShowing } from '../Showing';
import { ShowingStatusTag } from '../ShowingStatusTag';
import { timeToStart } from './timeToStart';

type Props = ListRowProps<ShowingRow> & { onOpen: (showing: ShowingRow) => void };

export function ShowingListItem({ item: showing, isUnavailable, onOpen }: Props) {
  const { showingStartTime: start, showingEndTime: end } = showing;
  const texts = strings.showing;
  const distance = timeToStart(useNow(() => readDate(start).diff(dayjs(), 'minute')));
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={toDateDisplayFormat(dayOfShowing(showing), 'LL')}
      rightItem={
        <>
          <ShowingStatusTag value={showing.showingStatus} />
          <ShowingStatusTag kind="state" value={showing.showingState} />
        </>
      }
      callBackHandler={() => onOpen(showing)}
      rows={
        <>
          <KeyValueRow isPlain title={texts.start} value={toDateDisplayFormat(start, 'LT')} />
          {distance && <KeyValueRow value={distance.text} valueColor={distance.color} />}
          <KeyValueRow title={texts.end} value={toDateDisplayFormat(end, 'LT')} />
          {!!start && !!end && <KeyValueRow value={`(${getTimeDiffString(end, start)})`} />}
          <KeyValueRow isPlain title={texts.lead} value={showing.leadContactName} />
          <KeyValueRow isPlain title={texts.interestedBuilding} value={showing.interestedBuilding} />
          <KeyValueRow isPlain title={texts.interestedUnit} value={showing.interestedUnit} />
        </>
      }
    />
  );
}
