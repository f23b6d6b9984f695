import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { applications, inquiries, showings } from './inquirySlices';

export const manager: PanelParts = {
  drawer: [
    {
      name: 'Inquiries',
      title: () => strings.inquiry.title,
      screen: lazyScreen(() => import('./List/InquiryList')),
    },
    {
      name: 'Showings',
      title: () => strings.showing.title,
      screen: lazyScreen(() => import('./Showings/ShowingList')),
    },
    {
      name: 'ApplicationList',
      title: () => strings.sideMenu.applications,
      screen: lazyScreen(() => import('./Applications/ApplicationList')),
    },
  ],
  stack: [
    {
      name: 'InquiryChat',
      title: () => strings.inquiryDetail.inquiryChat,
      screen: lazyScreen(() => import('./Chat/InquiryChat')),
    },
    {
      name: 'InquiryDetails',
      title: () => strings.inquiryDetail.title,
      screen: lazyScreen(() => import('./Information/InquiryInformation')),
    },
    {
      name: 'ShowingDetail',
      title: () => strings.showing.editShowing,
      screen: lazyScreen(() => import('./Showings/ShowingDetail')),
    },
    {
      name: 'InquiryHistory',
      title: () => strings.inquiryDetail.historyTabTitle,
      screen: lazyScreen(() => import('./History/InquiryHistory')),
    },
  ],
  modals: [
    {
      name: 'InquiryCreate',
      title: () => strings.inquiryCreate.createTitle,
      screen: lazyScreen(() => import('./Create/InquiryCreate')),
    },
    {
      name: 'ShowingCreate',
      title: () => strings.showing.createTitle,
      screen: lazyScreen(() => import('./Showings/ShowingCreate')),
    },
    {
      name: 'ToursCreate',
      title: () => strings.showing.createShowing,
      screen: lazyScreen(() => import('./Showings/ToursCreate')),
    },
    {
      name: 'ApplicationCreate',
      title: () => strings.application.application.startApplication,
      screen: lazyScreen(() => import('./Applications/ApplicationCreate')),
    },
  ],
};

export const reducers = {
  inquiry: inquiries.reducer,
  showing: showings.reducer,
  application: applications.reducer,
};

const showingForm = () => import('./Showings/showingForm');
export const recordBodies: Feature['recordBodies'] = {
  updatedInquiry: later(() => import('./InquiryService'), 'updatedInquiry'),
  updatedShowing: later(showingForm, 'updatedShowing'),
  cancelledShowing: later(showingForm, 'cancelledShowing'),
};
