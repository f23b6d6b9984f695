import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { NotesCard } from '#/components/documents/NotesCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { formatPhoneNumber, getLanguage } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useAnswer } from '#/frame/useAnswer';
import { useRecord } from '#/frame/useRecord';
import type { EmployeeJson, EmployeePermissions, EmployeeRow } from '../Employee';
import { Employee } from '../Employee';
import { Profile } from './Profile';
import { TimeManagement } from './TimeManagement';

/** Who an employee is, at which rates, and with access to what. */
export default function EmployeeInformation({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const service = new DataService<EmployeeRow>(Employee);
  const record = useRecord<EmployeeJson, EmployeePermissions>(service, id);
  const { data: employee, permissions } = record;
  const name = employee?.name ?? null;
  // Only the list of employees tells the names of their buildings.
  const { answer: buildings } = useAnswer(
    async () => {
      const { list } = await service.hydrate({ search: name ?? '' });
      return list.find((row) => row.id === id)?.buildings ?? [];
    },
    { about: name },
  );
  if (!employee) return <NotLoaded {...record} />;

  const { generalInfo, account, notes, buildingsCard } = strings.employeeDetail;
  const extension = employee.officePhoneNumberExtension;
  const officeNumber =
    employee.officePhoneNumber &&
    formatPhoneNumber(
      [
        employee.officePhoneNumber,
        ...(extension ? [generalInfo.officePhoneNumberExtension, extension] : []),
      ].join(' '),
    );
  return (
    <CardColumn>
      <Profile employee={employee} />
      <Card
        title={generalInfo.title}
        data={KeyValueCard.rows([
          [generalInfo.lastName, employee.lastName],
          [generalInfo.homeNumber, employee.homeNumber, 'phone'],
          [generalInfo.officePhoneNumber, officeNumber],
          [generalInfo.provinceName, employee.provinceName],
          [generalInfo.city, employee.city],
          [generalInfo.language, getLanguage(employee.language)],
        ])}
      />
      <TimeManagement setting={employee.userTimeTrackingSetting} />
      <NotesCard
        sourceType="EMPLOYEE"
        sourceId={employee.id}
        title={notes.title}
        text={employee.comments}
        canEdit={permissions?.canEditEmployees}
      />
      {employee.isActive != null && (
        <Card
          title={account.title}
          data={KeyValueCard.rows([
            [account.activeLogin, employee.isActive ? account.enabled : account.disabled],
          ])}
        />
      )}
      <Card
        title={buildingsCard.title}
        data={buildings?.map((building) => KeyValueCard.state('', building))}
      />
    </CardColumn>
  );
}
