import type { TurboModule } from 'react-native';
import { TurboModuleRegistry } from 'react-native';
import { strings } from '#/core/texts/strings';

/** Android's own dialog can list choices, but React Native's `Alert` has no way to ask for them. */
interface AndroidDialogs extends TurboModule {
  showAlert(
    options: { title?: string; items: string[]; buttonNegative: string; cancelable: boolean },
    onError: (error: string) => void,
    onAction: (action: string, index?: number) => void,
  ): void;
}

/** Lets the user pick one of some short texts: gives its position, or null when nothing was chosen. */
export const showChoice = (options: string[], title?: string): Promise<number | null> =>
  new Promise((resolve) => {
    TurboModuleRegistry.getEnforcing<AndroidDialogs>('DialogManagerAndroid').showAlert(
      { ...(title && { title }), items: options, buttonNegative: strings.common.cancel, cancelable: true },
      () => resolve(null),
      // The dialog numbers its choices from 0 up, its buttons from -1 down.
      (_action, index = -1) => resolve(index < 0 ? null : index),
    );
  });
