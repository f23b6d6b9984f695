import { Card } from '#/components/cards/Card';
import { NotesCard } from '#/components/documents/NotesCard';
import { CardColumn } from '#/components/lists/CardColumn';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { getLanguage } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { EmployeeJson, EmployeePermissions } from '../Employee';
import { Employee } from '../Employee';
import { Profile } from './Profile';
import { TimeManagement } from './TimeManagement';

/** Who an employee is, at which rates, and with access to what. */
export default function EmployeeInformation({ route }: { route: { params: { id: number } } }) {
  const record = useRecord<EmployeeJson, EmployeePermissions>(new DataService(Employee), route.params.id);
  const { data: employee, permissions } = record;
  if (!employee) return <NotLoaded {...record} />;

  const { generalInfo, account, notes, buildingsCard } = strings.employeeDetail;
  const extension = employee.officePhoneNumberExtension;
  const officeNumber =
    employee.officePhoneNumber &&
    [
      employee.officePhoneNumber,
      ...(extension ? [generalInfo.officePhoneNumberExtension, extension] : []),
    ].join(' ');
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
        data={employee.buildings?.map((building) =>
          KeyValueCard.state('', typeof building === 'string' ? building : building.name),
        )}
      />
    </CardColumn>
  );
}
