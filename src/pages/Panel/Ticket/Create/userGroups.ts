import { groupBy } from 'es-toolkit';
import { GroupedKeyValueCard } from '#/core/records/GroupedKeyValueCard';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { IssueUser } from '../IssueUser';

const SHOWN = 4;

/** The first people of a group; the last row tells how many more there are. */
function group(title: string, users: IssueUser[]) {
  const more = users.length - SHOWN;
  const rows = users.slice(0, SHOWN).map(({ name, unitName }, index) => {
    const rest = more > 0 && index === SHOWN - 1 && `& ${more} ${strings.ticketDetail.row.others}`;
    return KeyValueCard.state([name, unitName && `(${unitName})`, rest].filter(Boolean).join(' '), null);
  });
  return GroupedKeyValueCard.state(title, rows);
}

/** The chosen people for a card; tenants stand under their floors, which an object lists in their order. */
export function userGroups(users: IssueUser[], isByFloor: boolean) {
  if (!isByFloor) return [group('', users)];
  return Object.entries(groupBy(users, ({ floorName }) => floorName ?? '')).map(([floor, people]) =>
    group(`${strings.reportTicket.row.floor}${floor}`, people),
  );
}
