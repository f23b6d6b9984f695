import { View } from 'react-native';
import { CardColumn } from '#/components/cards/CardColumn';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import type { EmployeeJson } from '../Employee';
import { Employee } from '../Employee';

/** The projects that an employee works on. */
export default function EmployeeProjects({ route }: { route: { params: { id: number } } }) {
  const record = useRecord<EmployeeJson>(new DataService(Employee), route.params.id);
  if (!record.data) return <NotLoaded {...record} />;

  const texts = strings.employeeDetail;
  const projects = record.data.timeTrackingProjects ?? [];
  const noun =
    projects.length === 1 ? strings.teamTime.timeEntryCreate.projectField : strings.sideMenu.projects;
  return (
    <CardColumn>
      <Text style={{ padding: 10 }}>{`${projects.length} ${noun}`}</Text>
      <View style={{ gap: 8 }}>
        {projects.map(({ projectId: id, projectName: name, ...project }) => (
          <ListItem
            key={id}
            isCard
            title={name}
            callBackHandler={
              project.loginUserCanViewProjectDetail
                ? () => NavigationManager.panel.push('ProjectDetail', { id, name })
                : undefined
            }
            rightItem={
              <StateTag
                label={strings.employees.row.status}
                state={project.isActive ? 'Active' : 'Inactive'}
                text={project.isActive ? texts.active : texts.inactive}
              />
            }
            rows={<KeyValueRow title={texts.projectCode} value={project.projectCode} />}
          />
        ))}
      </View>
    </CardColumn>
  );
}
