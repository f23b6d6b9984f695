import { tenantDrawer, tenantModals, tenantStack } from '../pages/tenantPages';
import { tenantSections } from '../sideMenu/sections';
import { Panel } from './Panel';

export default function TenantPanel() {
  return <Panel sections={tenantSections} drawer={tenantDrawer} stack={tenantStack} modals={tenantModals} />;
}
