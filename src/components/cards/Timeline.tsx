import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { cardStyles } from './cardStyles';
import { KeyValueRow } from './KeyValueRow';

type TimelineEvent = {
  isNew?: boolean;
  title: string;
  date?: string;
  /** A changed value is "old -> new", with `isTextContentUpdated`. */
  content: ({ key?: string } & Pick<
    ComponentProps<typeof KeyValueRow>,
    'value' | 'isHtml' | 'isEmail' | 'isTextContentUpdated' | 'showFullText'
  >)[];
};

/** The history of a record, one event under the other. */
export function Timeline({ data }: { data?: TimelineEvent[] | null }) {
  return data?.map(({ isNew, title, date, content }, index) => (
    <View key={index} style={{ flexDirection: 'row' }}>
      <View style={{ width: 14, marginRight: -8, zIndex: 1 }}>
        {isNew ? (
          <Icon source="new-box" size={14} color={Colors.green} />
        ) : (
          <View
            style={{
              width: 14,
              height: 14,
              borderRadius: 7,
              borderWidth: 1.5,
              borderColor: Colors.ceruleanBlue,
              backgroundColor: 'white',
            }}
          />
        )}
      </View>
      <View
        style={[
          { flex: 1, paddingLeft: 16 },
          index < data.length - 1 && {
            borderLeftWidth: 1.5,
            borderLeftColor: Colors.blueHaze,
            paddingBottom: 16,
          },
        ]}
      >
        <Text style={{ marginTop: -3 }}>{title}</Text>
        {!!date && <Text style={cardStyles.label}>{date}</Text>}
        {content.length > 0 && (
          <View style={{ marginTop: 8, padding: 10, borderRadius: 5, backgroundColor: Colors.warmerGrey }}>
            {content.map(({ key, ...row }, position) => (
              <KeyValueRow key={position} title={key} {...row} />
            ))}
          </View>
        )}
      </View>
    </View>
  ));
}
