import { tenantDrawer, tenantModals, tenantStack } from '#/app/pages/tenantPages';
import { Panel } from '#/app/panels/Panel';
import { tenantSections } from '#/app/sideMenu/sections';

export default function TenantPanel() {
  return <Panel sections={tenantSections} drawer={tenantDrawer} stack={tenantStack} modals={tenantModals} />;
}
