import { View } from 'react-native';
import { Text } from '#/components/theme/Text';
import { readDate } from '#/core/dates';
import { minutesToHHMM } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { guestsText } from '../Amenity';

type Props = {
  title: string;
  /** Each with its label, which ends with a colon and a blank. */
  lines: [string, string][];
};

/** What is about to be booked or closed. Stands above the buttons of the form. */
export const BookingSummary = ({ title, lines }: Props) => (
  <View style={{ paddingHorizontal: 20, paddingVertical: 10, backgroundColor: 'white' }}>
    <Text style={{ fontSize: 16, fontWeight: '600' }}>{title}</Text>
    {lines.map(([label, text]) => (
      <Text key={label}>
        {label}
        <Text style={{ fontWeight: '700' }}>{text}</Text>
      </Text>
    ))}
  </View>
);

/** "Mar,05 2024 - 9:00 am", "5 mars 2024 - 9:00". */
export const momentText = (day: string, minutes: number) =>
  `${readDate(day).format(strings.getLanguage() === 'en' ? 'MMM,DD YYYY' : 'll')} - ${minutesToHHMM(minutes % 1440)}`;

/** A line with the day, the start and the end, which may lie after midnight. */
export const dateLine = (day: string, start: number, duration: number): [string, string] => [
  `${strings.common.date}: `,
  `${momentText(day, start)} ${strings.common.to} ${minutesToHHMM((start + duration) % 1440)}`,
];

/** A line with who comes, and how many more. */
export const peopleLine = (name: string, guests: number): [string, string] => [
  strings.amenities.reservation.create.for,
  guests ? `${name} + ${guestsText(guests)}` : name,
];
