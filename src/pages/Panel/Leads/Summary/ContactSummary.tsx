import { NavigationManager } from '#/frame/NavigationManager';
import { LeadSummary } from './LeadSummary';

type Props = { route: { params: { id: number } } };

/** The summary of a lead contact's own page. */
export default function ContactSummary({ route: { params } }: Props) {
  const openInformation = () =>
    NavigationManager.panel.goTo('LeadsContactDetails', { ...params, screen: 'LeadsContactInformation' });
  return <LeadSummary key={params.id} leadContactId={params.id} navigateToDetails={openInformation} />;
}
