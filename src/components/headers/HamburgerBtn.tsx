import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { BaseNavBtn } from './BaseNavBtn';

/** Opens the side menu. */
export function HamburgerBtn() {
  return <BaseNavBtn icon="menu" label={strings.common.Menu} onPress={NavigationManager.openDrawer} />;
}
