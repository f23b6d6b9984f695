import { useState } from 'react';
import { View } from 'react-native';
import { SearchList } from '#/components/lists/SearchList';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { projectHours } from '../Project';
import { WorkedHoursCard } from './WorkedHoursCard';

const views = ['Employee', 'Task'] as const;

/** The hours worked for a project, by the team or by its tasks. */
export default function ProjectHours({ route }: { route: { params: { id: number } } }) {
  const [view, setView] = useState(0);
  const service = new DataService(projectHours(route.params.id, views[view]!), useLoader());
  const { team, tasks } = strings.teamTime.project.workedhours;
  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      <SegmentedControlTabWithIcon
        values={[team, tasks]}
        selectedIndex={view}
        onTabPress={setView}
        containerStyle={{ margin: 10 }}
      />
      <SearchList
        key={view}
        service={service}
        renderItem={({ item }) => (
          <WorkedHoursCard hours={item} name={view ? item.taskName : item.employeeName} />
        )}
        isCardItem
        isUsingNewFilters
      />
    </View>
  );
}
