import type { ReactNode } from 'react';
import { useState } from 'react';
import type { DimensionValue } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';

export type TableCell = {
  value?: string | number | null;
  isHtml?: boolean;
  textColor?: string;
  onClick?: () => void;
  render?: () => ReactNode;
};

type Props = {
  headers?: { name: string; width?: DimensionValue }[];
  /** The cells of a row stand under the headers in their order. */
  data?: Record<string, TableCell>[];
};

const PAGE_SIZE = 5;
const line = { borderColor: Colors.MONO_4 };

/** A small grid that pages through its rows. */
export function Table({ headers, data = [] }: Props) {
  const [chosenPage, setPage] = useState(1);
  if (!headers) return null;
  // Rows may have gone since.
  const page = Math.min(chosenPage, Math.max(1, Math.ceil(data.length / PAGE_SIZE)));
  const start = (page - 1) * PAGE_SIZE;
  const rows = data.slice(start, start + PAGE_SIZE);

  const content = ({ value, isHtml, textColor, onClick, render }: TableCell) => {
    if (render && !isHtml) return render();
    return (
      <TouchableOpacity
        accessibilityRole={onClick && 'link'}
        disabled={!onClick}
        onPress={onClick}
        style={{ padding: 10 }}
      >
        {isHtml ? (
          <HtmlRenderer
            html={toHtml(String(value ?? ''))}
            baseFontStyle={{ lineHeight: 20, color: textColor ?? Colors.gunPowder }}
          />
        ) : (
          <Text style={{ color: textColor ?? Colors.MONO_1 }}>{value}</Text>
        )}
      </TouchableOpacity>
    );
  };

  const arrow = (icon: string, step: number, isEnabled: boolean) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={step < 0 ? strings.common.back : strings.common.Next}
      disabled={!isEnabled}
      onPress={() => setPage(page + step)}
      style={{ marginHorizontal: 20 }}
    >
      <Icon source={icon} size={22} color={isEnabled ? 'black' : Colors.grey} />
    </TouchableOpacity>
  );

  return (
    <View>
      <View style={{ flexDirection: 'row', backgroundColor: Colors.MONO_5 }}>
        {headers.map(({ name, width }, index) => (
          <View
            key={name}
            style={[
              line,
              { width, minHeight: 40, justifyContent: 'center', paddingHorizontal: 10 },
              index < headers.length - 1 && { borderRightWidth: 1 },
            ]}
          >
            <Text style={{ fontWeight: '600', color: Colors.MONO_1 }}>{name}</Text>
          </View>
        ))}
      </View>
      {rows.map((row, rowIndex) => (
        <View
          key={start + rowIndex}
          style={[line, { flexDirection: 'row' }, rowIndex < rows.length - 1 && { borderBottomWidth: 1 }]}
        >
          {Object.values(row).map((cell, index) => (
            <View
              key={index}
              style={[
                line,
                { width: headers[index]?.width, minHeight: 40, justifyContent: 'center' },
                index > 0 && { borderLeftWidth: 1 },
              ]}
            >
              {content(cell)}
            </View>
          ))}
        </View>
      ))}
      {data.length > PAGE_SIZE && (
        <View style={[line, { height: 50, flexDirection: 'row', alignItems: 'center', borderTopWidth: 1 }]}>
          <Text style={{ flex: 1, textAlign: 'right' }}>
            {`${start + 1} - ${start + rows.length}  ${strings.card.of}  ${data.length}`}
          </Text>
          {arrow('chevron-left', -1, page > 1)}
          {arrow('chevron-right', 1, data.length > page * PAGE_SIZE)}
        </View>
      )}
    </View>
  );
}
