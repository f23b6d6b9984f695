import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Button } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { pressed } from '#/components/buttons/pressed';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import type { Dayjs } from '#/core/dates';
import { useToday } from '#/frame/useNow';

type Props = {
  /** Any day of the month that shows. */
  month: Dayjs;
  /** Called by the arrows and by a swipe, with a day of the month to show next. */
  onMonthChange: (month: Dayjs) => void;
  /** The day that is marked. */
  selected?: Dayjs;
  onPick: (day: Dayjs) => void;
  minDate?: Dayjs;
  maxDate?: Dayjs;
  /** The only days that can be picked, as "YYYY-MM-DD". */
  days?: string[];
  disabled?: boolean;
  /** Makes the name of the month a button. */
  onTitlePress?: () => void;
  /** Stands in place of the days. */
  children?: ReactNode;
};

const titleStyle = {
  fontSize: 18,
  fontFamily: Fonts.MuktaMahee.Bold,
  letterSpacing: 0,
  color: Colors.MONO_1,
};

/** The days of a month, as wide as its place. */
export function MonthGrid({
  month,
  onMonthChange,
  selected,
  onPick,
  minDate,
  maxDate,
  days,
  disabled = false,
  onTitlePress,
  children,
}: Props) {
  const { primary } = useAppTheme().colors;
  const today = useToday();
  const first = month.startOf('month').startOf('week');
  const week = [0, 1, 2, 3, 4, 5, 6];
  const title = month.format('MMM YYYY');

  const isOut = (date: Dayjs, unit: 'day' | 'month') =>
    disabled || date.isBefore(minDate ?? date, unit) || date.isAfter(maxDate ?? date, unit);
  const canMove = (step: number) => !isOut(month.add(step, 'month'), 'month');
  const move = (step: number) => canMove(step) && onMonthChange(month.add(step, 'month'));
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-20, 20])
    .failOffsetY([-20, 20])
    .onEnd(({ translationX }) => move(translationX < 0 ? 1 : -1));
  const canPick = (day: Dayjs) => !isOut(day, 'day') && (!days || days.includes(day.format('YYYY-MM-DD')));

  const arrow = (icon: string, step: number) => (
    <IconBtn
      icon={icon}
      size={28}
      color={Colors.label}
      label={month.add(step, 'month').format('MMMM YYYY')}
      disabled={!canMove(step)}
      onPress={() => move(step)}
    />
  );

  return (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        {arrow('chevron-left', -1)}
        {onTitlePress ? (
          <Button
            uppercase={false}
            icon={children ? 'menu-up' : 'menu-down'}
            textColor={Colors.MONO_1}
            contentStyle={{ flexDirection: 'row-reverse' }}
            labelStyle={titleStyle}
            style={{ flex: 1 }}
            onPress={onTitlePress}
          >
            {title}
          </Button>
        ) : (
          <Text style={[titleStyle, { flex: 1, textAlign: 'center' }]}>{title}</Text>
        )}
        {arrow('chevron-right', 1)}
      </View>
      {children || (
        <GestureDetector gesture={swipe} touchAction="pan-y">
          <View>
            <View style={{ flexDirection: 'row' }}>
              {week.map((day) => (
                <Text
                  key={day}
                  style={{ flex: 1, lineHeight: 30, fontSize: 13, textAlign: 'center', color: Colors.label }}
                >
                  {first.add(day, 'day').format('dd')}
                </Text>
              ))}
            </View>
            {[0, 7, 14, 21, 28, 35].map((start) => (
              <View key={start} style={{ flexDirection: 'row', height: 44 }}>
                {week.map((offset) => {
                  const day = first.add(start + offset, 'day');
                  if (!day.isSame(month, 'month')) return <View key={offset} style={{ flex: 1 }} />;
                  const isSelected = !!selected && day.isSame(selected, 'day');
                  const isOpen = canPick(day);
                  return (
                    <Pressable
                      key={offset}
                      role="button"
                      accessibilityLabel={day.format('LL')}
                      {...pressed(isSelected)}
                      disabled={!isOpen}
                      onPress={() => onPick(day)}
                      style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}
                    >
                      <View
                        style={{
                          width: 34,
                          height: 34,
                          borderRadius: 17,
                          alignItems: 'center',
                          justifyContent: 'center',
                          borderWidth: day.isSame(today, 'day') ? 1.5 : 0,
                          borderColor: primary,
                          backgroundColor: isSelected ? primary : undefined,
                        }}
                      >
                        <Text
                          // Larger digits would stand on two lines.
                          maxFontSizeMultiplier={1.8}
                          style={{ color: isSelected ? 'white' : isOpen ? Colors.MONO_1 : Colors.MONO_3 }}
                        >
                          {day.date()}
                        </Text>
                      </View>
                    </Pressable>
                  );
                })}
              </View>
            ))}
          </View>
        </GestureDetector>
      )}
    </View>
  );
}
