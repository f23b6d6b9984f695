import { documentsTab } from '#/components/documents/documentsTab';
import { strings } from '#/core/texts/strings';
import type { Feature, Page, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';

const BuildingDetails = lazyScreen(() => import('./Building/BuildingDetails'));

/** These pages draw their own header. */
const withOwnHeader = { title: ({ name }) => name, options: { headerShown: false } } satisfies Partial<Page>;

/** "Nadia Osei # 51". Who comes from a document brings no name. */
const ownerTitle =
  (withoutName: () => string): Page['title'] =>
  ({ stakeholderName, id }) =>
    `${stakeholderName ? `${stakeholderName} #` : withoutName()} ${id}`;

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
    {
      name: 'OwnerList',
      title: () => strings.sideMenu.owners,
      when: ({ menu }) =>
        menu.individualOwners.displayList ||
        menu.corporateOwners.displayList ||
        menu.condoAssociations.displayList,
      tabs: [
        {
          tabName: 'OwnersIndividualOwners',
          tabTitle: () => strings.owners.individualOwners,
          when: ({ menu }) => menu.individualOwners.displayList,
          tabComponent: lazyScreen(() => import('./Owner/IndividualOwnerList')),
        },
        {
          tabName: 'OwnersCorporateOwners',
          tabTitle: () => strings.owners.corporateOwners,
          when: ({ menu }) => menu.corporateOwners.displayList,
          tabComponent: lazyScreen(() => import('./Owner/CorporateOwnerList')),
        },
        {
          tabName: 'OwnersCondoAssociations',
          tabTitle: () => strings.owners.condoAssociations,
          when: ({ menu }) => menu.condoAssociations.displayList,
          tabComponent: lazyScreen(() => import('./Owner/CondoAssociationList')),
        },
      ],
    },
  ],
  stack: [
    { ...withOwnHeader, name: 'BuildingsDetails', screen: BuildingDetails },
    { ...withOwnHeader, name: 'BuildingsDetailsNoDocument', screen: BuildingDetails },
    { ...withOwnHeader, name: 'UnitsDetails', screen: lazyScreen(() => import('./Unit/UnitDetails')) },
    {
      name: 'OwnersIndividualOwnersDetail',
      title: ownerTitle(() => strings.individualOwnerDetails.title),
      tabs: [
        {
          tabName: 'Information',
          tabTitle: () => strings.individualOwnerDetails.informations.title,
          tabComponent: lazyScreen(() => import('./Owner/IndividualOwnerInformation')),
        },
        {
          tabName: 'Properties',
          tabTitle: () => strings.individualOwnerDetails.properties.title,
          tabComponent: lazyScreen(() => import('./Owner/IndividualOwnerProperties')),
        },
        {
          tabName: 'CompanyShare',
          tabTitle: () => strings.individualOwnerDetails.companyShare.title,
          tabComponent: lazyScreen(() => import('./Owner/CompanyShare')),
        },
        documentsTab('StakeholderOwnerDocument'),
      ],
    },
    {
      name: 'OwnersCorporateOwnersDetail',
      title: ownerTitle(() => strings.corporateOwnerDetails.title),
      tabs: [
        {
          tabName: 'Information',
          tabTitle: () => strings.corporateOwnerDetails.information.title,
          tabComponent: lazyScreen(() => import('./Owner/CorporateOwnerInformation')),
        },
        {
          tabName: 'CompanyBuildings',
          tabTitle: () => strings.corporateOwnerDetails.companyBuildings.title,
          tabComponent: lazyScreen(() => import('./Owner/CompanyBuildings')),
        },
        documentsTab('StakeholderCompanyDocument'),
      ],
    },
    {
      name: 'OwnersCondoAssociationsDetail',
      title: ownerTitle(() => strings.condoAssociationDetails.title),
      tabs: [
        {
          tabName: 'AssociationDetails',
          tabTitle: () => strings.condoAssociationDetails.details.title,
          tabComponent: lazyScreen(() => import('./Owner/CondoAssociationDetails')),
        },
        {
          tabName: 'AssociationBoard',
          tabTitle: () => strings.condoAssociationDetails.board.title,
          tabComponent: lazyScreen(() => import('./Owner/AssociationBoard')),
        },
        documentsTab('StakeholderAssociationDocument'),
      ],
    },
  ],
};

export const recordBodies: Feature['recordBodies'] = {
  picturesInOrder: later(() => import('./UnitService'), 'picturesInOrder'),
};
