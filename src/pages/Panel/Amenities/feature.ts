import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { amenityReservations } from './reservationSlice';

const AmenityDetail = lazyScreen(() => import('./Manager/AmenityDetail'));
const amenityTitle = ({ amenityNickName }: { amenityNickName?: string }) =>
  amenityNickName || strings.amenities.amenities.detailTitle;

export const manager: PanelParts = {
  drawer: [
    {
      name: 'Amenity',
      title: () => strings.sideMenu.amenities,
      when: ({ menu }) => menu.reservations.displayList || menu.amenities.displayList,
      tabs: [
        {
          tabName: 'ReservationList',
          tabTitle: () => strings.amenities.reservation.tabTitle,
          when: ({ menu }) => menu.reservations.displayList,
          tabComponent: lazyScreen(() => import('./Manager/ReservationList')),
        },
        {
          tabName: 'AmenityList',
          tabTitle: () => strings.amenities.amenities.tabTitle,
          when: ({ menu }) => menu.amenities.displayList,
          tabComponent: lazyScreen(() => import('./Manager/AmenityList')),
        },
      ],
    },
  ],
  stack: [
    { name: 'AmenityDetail', title: amenityTitle, screen: AmenityDetail },
    {
      name: 'ReservationDetail',
      title: () => strings.amenities.reservation.editAmenityReservation,
      screen: lazyScreen(() => import('./Booking/ReservationEdit')),
    },
    {
      name: 'ReservationClosureDetail',
      title: () => strings.amenities.reservation.EditAmenityTemporaryClosure,
      screen: lazyScreen(() => import('./Booking/ClosureEdit')),
    },
  ],
  modals: [
    {
      name: 'ReservationCreate',
      title: () => strings.amenities.reservation.create.createTitle,
      screen: lazyScreen(() => import('./Booking/ReservationCreate')),
    },
    {
      name: 'ClosureCreate',
      title: () => strings.amenities.reservation.closureCreate.createTitle,
      screen: lazyScreen(() => import('./Booking/ClosureCreate')),
    },
    { name: 'AmenityDetailModal', title: amenityTitle, screen: AmenityDetail },
  ],
};

export const tenant: PanelParts = {
  drawer: [
    {
      name: 'TenantAmenityList',
      title: () => strings.amenities.amenities.tabTitle,
      screen: lazyScreen(() => import('./Tenant/TenantAmenityList')),
    },
    {
      name: 'TenantReservation',
      title: () => strings.sideMenu.reservations,
      tabs: [
        {
          tabName: 'TenantReservationList',
          tabTitle: () => strings.amenities.reservation.tabUpcoming,
          tabComponent: lazyScreen(() => import('./Tenant/UpcomingReservations')),
        },
        {
          tabName: 'TenantReservationListPast',
          tabTitle: () => strings.amenities.reservation.tabPast,
          tabComponent: lazyScreen(() => import('./Tenant/PastReservations')),
        },
      ],
    },
  ],
  stack: [
    {
      name: 'TenantAmenityDetail',
      title: ({ amenityName }) => amenityName,
      screen: lazyScreen(() => import('./Tenant/TenantAmenityDetail')),
    },
    {
      name: 'TenantReservationDetail',
      title: ({ amenityName }) => amenityName,
      screen: lazyScreen(() => import('./Tenant/TenantReservationDetail')),
    },
  ],
  modals: [
    {
      name: 'TenantReservationCreate',
      title: () => strings.amenities.reservation.create.createTitle,
      screen: lazyScreen(() => import('./Booking/TenantReservationCreate')),
    },
  ],
};

export const reducers = { amenityReservation: amenityReservations.reducer };

export const recordBodies: Feature['recordBodies'] = {
  updatedReservation: later(() => import('./Booking/reservationForm'), 'updatedReservation'),
  updatedClosure: later(() => import('./Booking/closureForm'), 'updatedClosure'),
};
