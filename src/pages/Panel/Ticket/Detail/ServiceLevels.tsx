import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { cardStyles } from '#/components/cards/cardStyles';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { TipsRow } from '#/components/labels/TipsRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs, readDate } from '#/core/dates';
import { getTimeDiffString } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import type { Issue } from '../Issue';

type Props = {
  ticket: Issue;
  /** The company promises times to respond in. */
  isPromised: boolean;
};

const colorOf = (isLate?: boolean) => (isLate ? Colors.red : Colors.green_1);

/** How fast the ticket was answered and resolved. */
export function ServiceLevels({ ticket, isPromised }: Props) {
  const [isExplained, setIsExplained] = useState(false);
  const { label } = strings.ticketDetail;
  const { createdOn = '', dateResponded, respondBy, dateResolvedOrClosed, dueDate } = ticket;
  const timeLeft = useNow(() => readDate(respondBy).fromNow());
  /** Not every company sets one. */
  const limit = ticket.respondBySettingValueInHours;

  return (
    <View style={{ marginBottom: 10 }}>
      {dateResponded && !ticket.isIssueCategoryDisabledInSlaSettings && (
        <>
          <KeyValueRow
            title={label.responseDelay}
            viewValue={
              <View style={{ flexDirection: 'row', gap: 8 }}>
                <Text
                  style={[
                    cardStyles.value,
                    { flexShrink: 1 },
                    isPromised && { color: colorOf(ticket.isRespondBySlaViolated) },
                  ]}
                >
                  {getTimeDiffString(dateResponded, createdOn)}
                </Text>
                {!!limit && (
                  <TouchableOpacity
                    accessibilityRole="button"
                    accessibilityLabel={label.responseDelay}
                    aria-expanded={isExplained}
                    onPress={() => setIsExplained(!isExplained)}
                  >
                    <Icon source="help-circle-outline" size={20} color={Colors.MONO_2} />
                  </TouchableOpacity>
                )}
              </View>
            }
          />
          {!!limit && isExplained && (
            <TipsRow
              title={
                label['respond-time-tooltip'] +
                dayjs.duration(limit, 'hours').locale(dayjs.locale()).humanize()
              }
            />
          )}
        </>
      )}
      {!dateResponded && respondBy && (
        <>
          <KeyValueRow
            title={label.respondBy}
            value={timeLeft}
            valueColor={ticket.isRespondBySlaViolated ? Colors.red : undefined}
          />
          <KeyValueRow
            value={`(${readDate(respondBy).format('LL')} ${strings.common.at} ${readDate(respondBy).format('LT')})`}
            valueColor={Colors.MONO_2}
          />
        </>
      )}
      {dateResolvedOrClosed && (
        <KeyValueRow
          title={label.resolveDelay}
          value={getTimeDiffString(dateResolvedOrClosed, createdOn)}
          valueColor={dueDate ? colorOf(ticket.isDueDateSlaViolated) : undefined}
        />
      )}
    </View>
  );
}
