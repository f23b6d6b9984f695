import { cardStyles } from '#/components/cards/cardStyles';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { getTimeDiffString, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { ShowingRow } from '../Showing';
import { ShowingStatusTag } from '../ShowingStatusTag';
import { timeToStart } from './timeToStart';

type Props = ListRowProps<ShowingRow> & { onOpen: (showing: ShowingRow) => void };

export function ShowingListItem({ item: showing, isUnavailable, onOpen }: Props) {
  const { showingStartTime: start, showingEndTime: end } = showing;
  const texts = strings.showing;
  const distance = timeToStart(start);
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      callBackHandler={() => onOpen(showing)}
      rows={
        <>
          <KeyValueRow title={texts.status} viewValue={<ShowingStatusTag value={showing.showingStatus} />} />
          <KeyValueRow title={texts.date} value={toDateDisplayFormat(showing.showingDate, 'LL')} />
          <KeyValueRow
            title={texts.start}
            viewValue={
              <Text style={cardStyles.value}>
                {toDateDisplayFormat(start, 'LT')}
                {distance && <Text style={{ color: distance.color }}> {distance.text}</Text>}
              </Text>
            }
          />
          <KeyValueRow
            title={texts.end}
            viewValue={
              <Text style={cardStyles.value}>
                {toDateDisplayFormat(end, 'LT')}
                {!!start && !!end && (
                  <Text style={{ color: Colors.label }}> ({getTimeDiffString(end, start)})</Text>
                )}
              </Text>
            }
          />
          <KeyValueRow title={texts.lead} value={showing.leadContactName} />
          <KeyValueRow title={texts.interestedBuilding} value={showing.interestedBuilding} />
          <KeyValueRow title={texts.interestedUnit} value={showing.interestedUnit} />
          <KeyValueRow
            title={texts.filters.showingState}
            viewValue={<ShowingStatusTag kind="state" value={showing.showingState} />}
          />
        </>
      }
    />
  );
}
