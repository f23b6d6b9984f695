import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { ProjectRow } from '../Project';
import { Project } from '../Project';
import { ProjectCard } from './ProjectCard';

/** What hours are worked for. */
export default function ProjectList() {
  const service = new DataService<ProjectRow>(Project, useLoader());
  const { displayProjects } = useSelector(({ panel }: RootState) => panel.menu.teamTime);
  const open = ({ id, projectName: name }: ProjectRow) =>
    NavigationManager.panel.push('ProjectDetail', { id, name });
  return (
    <SearchList
      service={service}
      renderItem={({ item, isUnavailable }) => (
        <ProjectCard
          project={item}
          isUnavailable={isUnavailable}
          onOpen={displayProjects ? () => open(item) : undefined}
        />
      )}
      isCardItem
      isUsingNewFilters
      name={strings.teamTime.project.title}
    />
  );
}
