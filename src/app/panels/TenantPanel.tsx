import { tenantDrawer, tenantStack } from '#/app/pages/tenantPages';
import { Panel } from '#/app/panels/Panel';

export default function TenantPanel() {
  return <Panel drawer={tenantDrawer} stack={tenantStack} />;
}
