import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ConfigPlugin } from 'expo/config-plugins';
import { CodeGenerator, withDangerousMod } from 'expo/config-plugins';

/** Android's release builds leave out unused code. What stays keeps its names: crash reports tell them. */
const withPlainNames: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const file = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const rule = { tag: 'names', newSrc: '-dontobfuscate', anchor: /^#/, offset: 0, comment: '#' };
      const rules = CodeGenerator.mergeContents({ src: readFileSync(file, 'utf8'), ...rule });
      writeFileSync(file, rules.contents);
      return project;
    },
  ]);

export default withPlainNames;
