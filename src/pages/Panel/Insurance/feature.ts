import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { policies } from './policySlice';

const UnitPolicies = lazyScreen(() => import('./Policies/UnitPolicies'));

export const manager: PanelParts = {
  drawer: [
    {
      name: 'InsuranceList',
      title: () => strings.insurance.title,
      when: ({ menu }) => menu.insuranceUnits.displayList || menu.insurancePolicies.displayList,
      tabs: [
        {
          tabName: 'InsuranceUnitList',
          tabTitle: () => strings.employeeInsuranceList.insuranceUnits,
          when: ({ menu }) => menu.insuranceUnits.displayList,
          tabComponent: lazyScreen(() => import('./Units/InsuredUnitList')),
        },
        {
          tabName: 'InsurancePolicyList',
          tabTitle: () => strings.employeeInsuranceList.policyTitle,
          when: ({ menu }) => menu.insurancePolicies.displayList,
          tabComponent: lazyScreen(() => import('./Policies/PolicyList')),
        },
      ],
    },
  ],
  stack: [
    {
      name: 'InsurancePolicyDetail',
      title: () => strings.insurancePolicyList.detailTitle,
      screen: lazyScreen(() => import('./Policies/PolicyDetail')),
    },
    { name: 'UnitPolicyList', title: ({ name }) => name, screen: UnitPolicies },
  ],
  modals: [
    {
      name: 'ManagerCreatePolicy',
      title: () => strings.insurancePolicy.manuallyCreate.uploadProofOfInsurance,
      screen: lazyScreen(() => import('./Forms/ManagerCreatePolicy')),
    },
    {
      name: 'EditPolicy',
      title: () => strings.insurancePolicy.editPolicy.title,
      screen: lazyScreen(() => import('./Forms/EditPolicy')),
    },
  ],
  tabs: {
    LeasesDetails: [
      {
        tabName: 'Insurance',
        tabTitle: () => strings.unitDetail.insurance,
        before: 'Transactions',
        when: ({ menu }) => menu.insuranceUnits.displayList,
        tabComponent: lazyScreen(() => import('./Policies/LeasePolicies')),
      },
    ],
    UnitsDetails: [
      {
        tabName: 'insurance',
        tabTitle: () => strings.sideMenu.employeeInsurance,
        before: 'doc',
        when: ({ menu }) => menu.insuranceUnits.displayList,
        tabComponent: UnitPolicies,
      },
    ],
  },
};

export const tenant: PanelParts = {
  drawer: [
    {
      name: 'TenantInsurance',
      title: () => strings.insurance.title,
      screen: lazyScreen(() => import('./Tenant/TenantInsuranceList')),
    },
  ],
  stack: [
    {
      name: 'TenantInsuranceDetail',
      title: ({ name }) => name || strings.insurancePolicy.policyDetails,
      screen: lazyScreen(() => import('./Tenant/TenantPolicyDetail')),
    },
  ],
  modals: [
    {
      name: 'TenantCreatePolicy',
      title: () => strings.insurancePolicy.manuallyCreate.uploadProofOfInsurance,
      screen: lazyScreen(() => import('./Forms/TenantCreatePolicy')),
    },
  ],
};

/** Opened by name only, so far. */
export const both: PanelParts = {
  modals: [
    {
      name: 'InsuranceQuote',
      title: () => strings.insuranceQuote.quoteTitle,
      screen: lazyScreen(() => import('./Quote/InsuranceQuote')),
    },
    {
      name: 'InsuranceLinkPolicy',
      title: () => strings.insuranceLinkPolicy.linkPolicyTitle,
      screen: lazyScreen(() => import('./Quote/InsuranceLinkPolicy')),
    },
  ],
};

export const reducers = { policy: policies.reducer };

export const recordBodies: Feature['recordBodies'] = {
  updatedPolicy: later(() => import('./Forms/proof'), 'updatedPolicy'),
};
