import { formatTime, Weekdays } from '#/core/dates';
import { getText, strings } from '#/core/texts/strings';

type Minutes = number | null;
type Text = string | null;

export interface AmenitySchedule {
  buildingCustomizedAmenityId: number;
  amenityNameEn?: Text;
  amenityNameFr?: Text;
  isShowCustomLink?: boolean;
  customLinkButtonTextEn?: Text;
  customLinkButtonTextFr?: Text;
  customLinkUrlEn?: Text;
  customLinkUrlFr?: Text;
  /** By day, whose names come in any letter case. */
  amenitySchedule?: Record<
    string,
    { isEnable?: boolean; startTimeInMinutes?: Minutes; endTimeInMinutes?: Minutes }
  > | null;
}

export interface Schedule {
  id: string | number;
  title?: Text;
  days: { day?: string; hours: string }[];
  link?: { text?: Text; url?: Text };
}

const hours = (from?: Minutes, to?: Minutes) =>
  `${formatTime(from ?? 0)} ${strings.common.to} ${formatTime(to ?? 0)}`;
const dayName = (day: string) =>
  getText(`common.${day.charAt(0).toUpperCase()}${day.slice(1).toLowerCase()}`);

/** The building's own amenities first, then what every building can have: only what has hours set. */
export function schedulesOf(building: {
  buildingAmenitySchedules?: AmenitySchedule[] | null;
  [field: string]: any;
}): Schedule[] {
  const isFrench = strings.getLanguage() === 'fr';
  const own = (building.buildingAmenitySchedules ?? []).map((entry) => ({
    id: entry.buildingCustomizedAmenityId,
    title: isFrench ? entry.amenityNameFr : entry.amenityNameEn,
    days: Object.entries(entry.amenitySchedule ?? {})
      .filter(([, { isEnable }]) => isEnable)
      .map(([day, time]) => ({
        day: dayName(day),
        hours: hours(time.startTimeInMinutes, time.endTimeInMinutes),
      })),
    link: entry.isShowCustomLink
      ? {
          text: isFrench ? entry.customLinkButtonTextFr : entry.customLinkButtonTextEn,
          url: isFrench ? entry.customLinkUrlFr : entry.customLinkUrlEn,
        }
      : undefined,
  }));
  const usual = (['garbageDays', 'recyclingDays', 'swimmingPoolDays', 'gymDays'] as const)
    .map((key) => ({
      id: key,
      title: strings.buildings.schedule[key],
      days: Object.keys(Weekdays).flatMap((day) => {
        const [from, to] = [building[`${key}${day}From`], building[`${key}${day}To`]];
        return from == null && to == null ? [] : { day: dayName(day), hours: hours(from, to) };
      }),
    }))
    .filter(({ days }) => days.length);
  return [...own, ...usual];
}
