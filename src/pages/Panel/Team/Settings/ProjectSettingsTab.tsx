import { NotLoaded } from '#/components/loading/NotLoaded';
import { useAnswer } from '#/frame/useAnswer';
import { TimeTrackingService } from '../TimeTrackingService';
import type { ProjectSettings } from './projectSettings';
import { SettingsForm } from './SettingsForm';

/** What a project is for, who works on it, where and at which rates. */
export default function ProjectSettingsTab({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const settings = useAnswer<ProjectSettings>(
    async () => (await TimeTrackingService.getProjectSettings(id)).data,
    { about: id },
  );
  if (!settings.answer) return <NotLoaded {...settings} />;
  return <SettingsForm settings={settings.answer} reload={settings.reload} />;
}
