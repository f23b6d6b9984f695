import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import type { LocationLogRow } from '../positions';
import { LocationLogs, reportTime } from '../positions';

/** The facts, line by line, so that each stands at the same place in all cards. */
function linesOf(log: LocationLogRow): [label: string, value?: string | null][][] {
  const texts = strings.teamMap.logs.rows;
  const { Yes, No } = strings.common;
  return [
    [[texts.buildings, log.buildings]],
    [
      [texts.latitude, `${log.latitude ?? ''}`],
      [texts.longitude, `${log.longitude ?? ''}`],
    ],
    [
      [texts.accuracy, `+/- ${log.accuracy ?? 0} m`],
      [texts.speed, `${log.speed ?? 0} Km/h`],
      [texts.provider, log.provider],
    ],
    [
      [texts.battery, `${Math.max(log.batteryValue ?? 0, 0)}%`],
      [texts.charging, log.isCharging ? Yes : No],
      [texts.wifiConnected, log.isWiFiConnected ? Yes : No],
    ],
  ];
}

/** What the phones of employees reported, one card for each time. */
export default function LocationLogList() {
  const service = new DataService<LocationLogRow>(LocationLogs, useLoader());
  return (
    <SearchList
      service={service}
      renderItem={({ item }) => (
        <ListItem
          isCard
          title={item.employeeName}
          rightItem={
            <KeyValueRow
              isPlain
              isAmount
              title={strings.teamMap.logs.rows.created}
              value={reportTime(item.created)}
            />
          }
          rows={linesOf(item).map((line, index) => (
            <FactLine key={index}>
              {line.map(([title, value]) => (
                <KeyValueRow key={title} title={title} value={value} />
              ))}
            </FactLine>
          ))}
        />
      )}
      isCardItem
      isUsingNewFilters
    />
  );
}
