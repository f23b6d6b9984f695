import { documentsTab } from '#/components/documents/documentsTab';
import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { titleOfLog } from './CallLog';
import { callLogs, leadContacts, leads } from './leadSlices';

export const manager: PanelParts = {
  drawer: [
    {
      name: 'LeadsContact',
      title: () => strings.leadsContact.title,
      screen: lazyScreen(() => import('./Contact/LeadContactList')),
    },
    {
      name: 'CallsAndTextLogs',
      title: () => strings.sideMenu.callsAndText,
      screen: lazyScreen(() => import('./Log/CallLogList')),
    },
    {
      name: 'Leads',
      title: () => strings.leads.title,
      screen: lazyScreen(() => import('./Lead/LeadList')),
    },
  ],
  stack: [
    {
      name: 'LeadsContactDetails',
      title: () => strings.leadsContact.details.title,
      tabs: [
        {
          tabName: 'Summary',
          tabTitle: () => strings.common.Summary,
          tabComponent: lazyScreen(() => import('./Summary/ContactSummary')),
        },
        {
          tabName: 'LeadsContactInformation',
          tabTitle: () => strings.common.Information,
          tabComponent: lazyScreen(() => import('./Information/LeadInformation')),
        },
        documentsTab('LeadContactDocument'),
        {
          tabName: 'Timeline',
          tabTitle: () => strings.leadsContact.details.timeline,
          tabComponent: lazyScreen(() => import('./Summary/ContactTimeline')),
        },
      ],
    },
    {
      name: 'CallsAndTextLogsDetails',
      title: titleOfLog,
      tabs: [
        {
          tabName: 'Details',
          tabTitle: () => strings.common.Details,
          tabComponent: lazyScreen(() => import('./Log/LogDetails')),
        },
        {
          tabName: 'LeadSummary',
          tabTitle: () => strings.leadsContact.details.leadDetails,
          tabComponent: lazyScreen(() => import('./Log/LogLead')),
        },
      ],
    },
    {
      name: 'LeadsDetails',
      title: () => strings.leadDetail.title,
      tabs: [
        {
          tabName: 'Informations',
          tabTitle: () => strings.common.Information,
          tabComponent: lazyScreen(() => import('./Lead/LeadInformations')),
        },
        documentsTab('LeadDocument'),
      ],
    },
  ],
  modals: [
    {
      name: 'LeadContactCreate',
      title: () => strings.leads.createTitle,
      screen: lazyScreen(() => import('./Contact/LeadContactCreate')),
    },
    {
      name: 'SimpleLeadCreate',
      title: () => strings.leads.createTitle,
      screen: lazyScreen(() => import('./Contact/SimpleLeadCreate')),
    },
    {
      name: 'EditLeadRequest',
      title: () => strings.leadsContact.editLeadRequest,
      screen: lazyScreen(() => import('./Summary/EditLeadRequest')),
    },
    {
      name: 'LinkLeadModal',
      title: () => strings.callsAndTextsLogs.linkLead.linkCallTextToLead,
      screen: lazyScreen(() => import('./Log/LinkLead')),
    },
    {
      name: 'LeadCreate',
      title: () => strings.leads.createTitle,
      screen: lazyScreen(() => import('./Lead/LeadCreate')),
    },
  ],
};

export const reducers = {
  leads: leads.reducer,
  leadsContact: leadContacts.reducer,
  callsTracking: callLogs.reducer,
};

export const queueEffects: Feature['queueEffects'] = [
  {
    // The keys of both kinds of lead begin so.
    key: 'CREATE_LEAD_',
    setCount: leads.actions.setOfflineCount.type,
  },
];

export const recordBodies: Feature['recordBodies'] = {
  savedLead: later(() => import('./LeadService'), 'savedLead'),
  savedInformation: later(() => import('./LeadContactService'), 'savedInformation'),
  savedCallLog: later(() => import('./CallService'), 'savedCallLog'),
};
