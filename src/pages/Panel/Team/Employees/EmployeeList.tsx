import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { EmployeeRow } from '../Employee';
import { Employee } from '../Employee';

/** Who works for the company. */
export default function EmployeeList() {
  const service = new DataService<EmployeeRow>(Employee, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const { displayDetail } = useSelector(({ panel }: RootState) => panel.menu.employees);
  const texts = strings.employees.row;
  const rowsOf = (employee: EmployeeRow) => [
    { title: texts.buildings, value: employee.buildings?.join(', '), isPlain: true },
    { title: texts.projects, value: employee.numberOfProjects > 0 && String(employee.numberOfProjects) },
    { title: texts.jobTitle, value: employee.jobTitle, isPlain: true },
    { title: texts.mobileNumber, value: employee.mobileNumber, isPhone: true },
    { title: texts.email, value: employee.email, isEmail: true },
  ];
  return (
    <SearchList
      service={service}
      renderItem={({ item, isUnavailable }) => (
        <ListItem
          isCard
          title={item.name}
          rightItem={
            <StateTag
              label={texts.status}
              state={item.isActive ? 'Active' : 'Inactive'}
              text={item.isActive ? texts.active : texts.inactive}
            />
          }
          isUnavailable={isUnavailable}
          callBackHandler={displayDetail ? () => service.navigateToDetails(item, isConnected) : undefined}
          rows={rowsOf(item).map(
            ({ value, ...row }) => !!value && <KeyValueRow key={row.title} value={value} {...row} />,
          )}
        />
      )}
      isCardItem
      isUsingNewFilters
      listViewName="Employees"
      name={strings.employees.title}
    />
  );
}
