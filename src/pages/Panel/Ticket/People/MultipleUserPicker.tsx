import { groupBy, unionBy } from 'es-toolkit';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { PeopleDialog } from './PeopleDialog';
import { PersonRow } from './PersonRow';
import type { UserPickerProps } from './useUserPicker';
import { useUserPicker } from './useUserPicker';

/** Picks people for a new ticket, with check boxes; tenants stand under their floors. */
export function MultipleUserPicker({ isByFloor, ...props }: UserPickerProps & { isByFloor: boolean }) {
  const picker = useUserPicker(props);
  const { users, search, picked, setPicked, isPicked } = picker;
  const { select, tickets, reportTicket } = strings;

  const shown = (users ?? []).filter(({ name, floorName }) =>
    matches(search, name, isByFloor ? floorName : ''),
  );
  // An object lists whole numbers first, in their order.
  const floors = Object.entries(groupBy(shown, ({ floorName }) => (isByFloor && floorName) || ''));
  const sections = floors.map(([floor, data]) => ({
    title: isByFloor
      ? floor
        ? `${reportTicket.row.floor}${floor}`
        : tickets.create.unspecifiedFloor
      : undefined,
    data,
  }));

  const isAllPicked = shown.length > 0 && shown.every(isPicked);
  const pickAll = () =>
    setPicked(
      isAllPicked
        ? picked.filter(({ id }) => !shown.some((user) => user.id === id))
        : unionBy(picked, shown, ({ id }) => id),
    );

  return (
    <PeopleDialog
      picker={picker}
      title={props.title}
      titleAction={{ text: isAllPicked ? select.deSelectAll : select.selectAll, onPress: pickAll }}
      sections={sections}
      renderUser={(user, place) => (
        <PersonRow {...place} person={user} withUnitName={isByFloor} onPress={() => picker.toggle(user)}>
          <CustomCheckbox value={isPicked(user)} label={user.name} onPress={() => picker.toggle(user)} />
        </PersonRow>
      )}
      onDismiss={props.onDismiss}
      // Who was picked earlier stays picked as long as nobody is on offer.
      onConfirm={() => props.onPicked(users?.length ? users.filter(isPicked) : picked)}
    />
  );
}
