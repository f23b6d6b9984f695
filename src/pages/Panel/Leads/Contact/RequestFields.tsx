import { View } from 'react-native';
import { DatePicker } from '#/components/dates/DatePicker';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { Text } from '#/components/theme/Text';
import { noonOf } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { useToday } from '#/frame/useNow';
import type { LeadRequest } from '../leadRequests';
import { wrongRanges } from './requestRules';

type Props = { value: LeadRequest; onChange: (change: LeadRequest) => void };

/** When a lead contact wants to move in, and the ranges of price and rooms. A reversed range says so at once. */
export function RequestFields({ value, onChange }: Props) {
  const today = useToday();
  const texts = strings.leadsContact.create;
  const wrong = wrongRanges(value);
  const ranges = [
    { key: 'desiredPriceRange', title: texts.desiredPriceRange, type: RowType.MoneyWithDollar },
    { key: 'desiredBedrooms', title: texts.desiredBedRooms, type: RowType.NumberInt },
    { key: 'desiredBathrooms', title: texts.desiredBathRooms, type: RowType.NumberInt },
  ] as const;
  const bound = (key: keyof LeadRequest, type: RowType, placeholder: string) => (
    <View style={{ flex: 1 }}>
      <FormModalRow
        withoutTitle
        type={type}
        placeholder={placeholder}
        value={value[key]}
        onValueChange={(amount: string) => onChange({ [key]: amount === '' ? null : amount })}
      />
    </View>
  );
  return (
    <>
      <DatePicker
        isUsingIcon
        formTitle={texts.desiredMoveInDate}
        placeholder={texts.selectDate}
        minDate={today}
        value={value.desiredMoveInDate}
        onValueChange={(day) => onChange({ desiredMoveInDate: noonOf(day) })}
        marginVertical={5}
      />
      {ranges.map(({ key, title, type }) => (
        <View key={key}>
          <TextLabel title={title} />
          {/* The labels of filled fields stand on their borders. */}
          <View style={{ flexDirection: 'row', gap: 10, marginTop: 5 }}>
            {bound(`${key}Min`, type, texts.minimum)}
            <Text style={{ marginTop: 8 }}>-</Text>
            {bound(`${key}Max`, type, texts.maximum)}
          </View>
          {wrong.includes(key) && (
            <MyHelperText type="error" style={{ marginTop: -8 }}>
              {strings.errors.minValueCannotBeGreaterThanMaxValue}
            </MyHelperText>
          )}
        </View>
      ))}
    </>
  );
}
