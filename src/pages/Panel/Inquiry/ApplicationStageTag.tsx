import { Tag } from '#/components/labels/Tag';
import { Colors } from '#/components/theme/Colors';
import type { ApplicationRow } from './Application';

/** The colours that a stage can have, each with the pale one behind its name: the strong ones don't read on it. */
const backgrounds: Record<string, string> = {
  '#f5222d': '#ffccc7',
  '#fa541c': '#ffd8bf',
  '#fa8c16': '#ffe7ba',
  '#faad14': '#fff1b8',
  '#cfb117': '#ffffb8',
  '#a0d911': '#f4ffb8',
  '#52c41a': '#d9f7be',
  '#13c2c2': '#b5f5ec',
  '#1890ff': '#bae7ff',
  '#2f54eb': '#d6e4ff',
  '#722ed1': '#efdbff',
  '#eb2f96': '#ffd6e7',
};

/** How far a rental application is. */
export const ApplicationStageTag = ({
  stageName,
  stageColor,
  isCancelled,
}: Partial<Pick<ApplicationRow, 'stageName' | 'stageColor' | 'isCancelled'>>) => (
  <Tag
    text={stageName}
    textColor={isCancelled ? Colors.grey : Colors.MONO_1}
    backgroundColor={backgrounds[stageColor ?? '']}
  />
);
