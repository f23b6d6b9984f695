/**
 * Labels an employee list, with row captions kept apart from filter captions so either can be
 * reworded alone. In the filters, projects and numberOfProjects both read 'Projects'.
 */
export default {
  row: {
    active: 'Active',
    buildings: 'Buildings',
    email: 'Email',
    inactive: 'Inactive',
    jobTitle: 'Job title',
    mobileNumber: 'Mobile number',
    projects: 'Projects',
    status: 'Status',
  },
  title: 'Employees',
  filter: {
    isActive: 'Active',
    buildings: 'Buildings',
    jobTitle: 'Job title',
    mobileNumber: 'Mobile number',
    projects: 'Projects',
    numberOfProjects: 'Projects',
    tags: 'Tags',
    roleName: 'Role',
    email: 'E-mail',
  },
};
