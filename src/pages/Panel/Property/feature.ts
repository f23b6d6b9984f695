import { strings } from '#/core/texts/strings';
import type { Page, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';

const BuildingDetails = lazyScreen(() => import('./Building/BuildingDetails'));

/** These pages draw their own header. */
const withOwnHeader = { title: ({ name }) => name, options: { headerShown: false } } satisfies Partial<Page>;

export const manager: PanelParts = {
  drawer: [
    {
      name: 'Buildings',
      title: () => strings.buildings.title,
      when: ({ menu }) => menu.buildings.displayList,
      screen: lazyScreen(() => import('./Building/BuildingList')),
    },
    {
      name: 'Space',
      title: () => strings.sideMenu.spaces,
      when: ({ menu }) => menu.units.displayList || menu.parking.displayList || menu.storage.displayList,
      tabs: [
        {
          tabName: 'Units',
          tabTitle: () => strings.units.title,
          when: ({ menu }) => menu.units.displayList,
          tabComponent: lazyScreen(() => import('./Unit/ApartmentList')),
        },
        {
          tabName: 'Parkings',
          tabTitle: () => strings.parkings.title,
          when: ({ menu }) => menu.parking.displayList,
          tabComponent: lazyScreen(() => import('./Unit/ParkingList')),
        },
        {
          tabName: 'Storages',
          tabTitle: () => strings.storages.title,
          when: ({ menu }) => menu.storage.displayList,
          tabComponent: lazyScreen(() => import('./Unit/StorageList')),
        },
      ],
    },
    {
      name: 'Vacancies',
      title: () => strings.vacantUnits.title,
      screen: lazyScreen(() => import('./Vacancy/VacancyList')),
    },
  ],
  stack: [
    { ...withOwnHeader, name: 'BuildingsDetails', screen: BuildingDetails },
    { ...withOwnHeader, name: 'BuildingsDetailsNoDocument', screen: BuildingDetails },
    { ...withOwnHeader, name: 'UnitsDetails', screen: lazyScreen(() => import('./Unit/UnitDetails')) },
  ],
};
