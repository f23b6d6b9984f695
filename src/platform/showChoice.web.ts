import { strings } from '#/core/texts/strings';
import { openBrowserDialog } from './browserDialog';

export const showChoice = (options: string[], title?: string): Promise<number | null> =>
  new Promise((resolve) => {
    const onDismiss = () => resolve(null);
    openBrowserDialog({
      title,
      isList: true,
      buttons: [
        ...options.map((text, index) => ({ text, onPress: () => resolve(index) })),
        { text: strings.common.cancel, style: 'cancel', onPress: onDismiss },
      ],
      onDismiss,
    });
  });
