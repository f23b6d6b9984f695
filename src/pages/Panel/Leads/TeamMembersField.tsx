import { uniqBy } from 'es-toolkit';
import { Field } from '#/components/forms/Field';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import type { TeamMember } from './LeadContact';
import { useContactList } from './useContactList';

type Props = {
  title: string;
  leadContactId: number;
  value?: TeamMember[] | null;
  /** Who else can be chosen, also while the team can't be loaded: those that the record has. */
  others?: TeamMember[] | null;
  onValueChange: (members: TeamMember[]) => void;
  /** Those who stay chosen. */
  fixed?: TeamMember[] | null;
  disabled?: boolean;
  canSelectAll?: boolean;
};

const idOf = ({ employeeUserId }: TeamMember) => employeeUserId;
const toIds = (members?: TeamMember[] | null) => (members ?? []).map(idOf);

/** Asks who of the team looks after a lead contact. */
export function TeamMembersField({
  title,
  leadContactId,
  value,
  others,
  onValueChange,
  fixed,
  disabled,
  canSelectAll,
}: Props) {
  const { list } = useContactList<{ userId: number; name: string }>('teamMemberOptions', leadContactId);
  const team = uniqBy(
    [
      ...(list ?? []).map(({ userId, name }) => ({ employeeUserId: userId, employeeName: name })),
      ...(value ?? []),
      ...(others ?? []),
    ],
    idOf,
  );
  // In the record's own order: the same team would count as another one.
  const inOrder = uniqBy([...(fixed ?? []), ...(others ?? []), ...team], idOf);
  return (
    <Field title={title}>
      <MultiSelectSectionPicker
        title={title}
        placeholder={title}
        options={[{ data: team.map(({ employeeUserId: id, employeeName: name }) => ({ id, name })) }]}
        selectedOptionIds={toIds(value)}
        // Nobody is as good as a missing list.
        onSelectedOptionIdsChange={(ids) =>
          (ids.length > 0 || !!value?.length) &&
          onValueChange(inOrder.filter((member) => ids.includes(idOf(member))))
        }
        cannotRemoveIds={toIds(fixed)}
        disabled={disabled}
        canSelectAll={canSelectAll}
      />
    </Field>
  );
}
