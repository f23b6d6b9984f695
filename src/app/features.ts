// The features of the app, one line each. What a feature is stands in `#/frame/Feature`.
export * as account from '#/auth/feature';
export * as accounting from '#/pages/Panel/Accounting/feature';
export * as amenities from '#/pages/Panel/Amenities/feature';
export * as documents from '#/pages/Panel/Documents/feature';
export * as expenses from '#/pages/Panel/Expenses/feature';
export * as inquiries from '#/pages/Panel/Inquiry/feature';
export * as insurance from '#/pages/Panel/Insurance/feature';
export * as leads from '#/pages/Panel/Leads/feature';
export * as leases from '#/pages/Panel/Lease/feature';
export * as properties from '#/pages/Panel/Property/feature';
export * as team from '#/pages/Panel/Team/feature';
export * as tenantHome from '#/pages/Panel/TenantHome/feature';
export * as tickets from '#/pages/Panel/Ticket/feature';
export * as timeTracking from '#/pages/Panel/TimeTracking/feature';
