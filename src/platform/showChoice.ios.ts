import { ActionSheetIOS } from 'react-native';
import { strings } from '#/core/texts/strings';

export const showChoice = (options: string[], title?: string): Promise<number | null> =>
  new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(
      { title, options: [...options, strings.common.cancel], cancelButtonIndex: options.length },
      (index) => resolve(index < options.length ? index : null),
    );
  });
