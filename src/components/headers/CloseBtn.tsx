import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { BaseNavBtn } from './BaseNavBtn';

/** Closes a form that opened over the panel. */
export function CloseBtn() {
  return <BaseNavBtn icon="close" label={strings.common.Close} onPress={NavigationManager.panel.goBack} />;
}
