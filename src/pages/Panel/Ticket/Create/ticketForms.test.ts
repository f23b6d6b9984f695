import type { UploadedFile } from '#/components/media/useUploads';
import { dayjs } from '#/core/dates';
import { findErrors } from '#/frame/useForm';
import type { IssueUser } from '../IssueUser';
import type { TicketCreateOptions } from './createOptions';
import type { PeopleForm } from './peopleForm';
import { emptyStep, peopleBody, peopleRules } from './peopleForm';
import type { TicketForm } from './ticketForm';
import { ticketBody, ticketRules } from './ticketForm';
import { userGroups } from './userGroups';

const file = (key: string, fileName: string, isImage: boolean, remote?: UploadedFile['remote']) => ({
  key,
  local: { uri: key, fileName },
  isImage,
  upload: new Promise<never>(() => {}),
  remote,
});
const form: TicketForm = {
  category: 26,
  message: 'The tap drips\nday and night',
  files: [
    file('a', 'a.png', true, { id: 1, contentType: 'image/png' }),
    file('b', 'still-loading.png', true),
    file('c', 'plan.pdf', false, { id: 2 }),
    file('d', 'picked-as-document.jpg', false, { id: 3 }),
  ],
  building: 3,
  area: 'None',
  commonArea: null,
  floor: null,
  unit: null,
  notifications: ['email'],
  messageType: 'General',
};

describe('the first step of a new ticket', () => {
  test.each([
    ['TenantRecipients', 'manager', true],
    ['EmployeeRecipients', 'manager', false],
    ['TenantRecipients', 'tenant', false],
  ] as const)('%s by a %s: tenants see its files: %s', (recipientType, author, isVisible) => {
    expect(ticketBody(form, recipientType, author === 'tenant')).toMatchObject({
      description: 'The tap drips<br />day and night',
      updateMeByEmail: true,
      updateMeBySms: false,
      images: [
        { id: 1, isVisibleToTenants: isVisible },
        { id: 3, isVisibleToTenants: isVisible },
      ],
      tempDocuments: [{ id: 2, visibleToTenants: isVisible }],
    });
  });

  test.each<[Partial<TicketForm>, unknown[]]>([
    [{ area: 'None' }, ['None', null, null, null, null]],
    [
      { area: 'CommonArea', commonArea: 4, floor: 'UNSPECIFIED' },
      ['CommonArea', 'CommonArea', 4, null, null],
    ],
    [{ area: 'CommonArea', commonArea: 4, floor: 12 }, ['CommonArea', 'CommonArea', 4, 12, null]],
    [{ area: 'Apartment', unit: 815 }, ['Apartment', 'Apartment', null, null, 815]],
    [{ area: 815 }, ['Apartment', 815, null, null, 815]],
  ])('the place %p', (place, expected) => {
    const { locationType, mergedSpaces, locationId, locationFloorId, locationApartmentId } = ticketBody(
      { ...form, ...place },
      'TenantRecipients',
      false,
    );
    expect([locationType, mergedSpaces, locationId, locationFloorId, locationApartmentId]).toEqual(expected);
  });

  const options = {
    isCategoryRequired: true,
    categoryOptions: [
      { name: 'Plumbing', value: 26, isImageUploadRequired: true },
      { name: 'Noise', value: 22 },
    ],
  } as TicketCreateOptions;
  test.each<[string, Partial<TicketForm>, Partial<TicketCreateOptions>, string[]]>([
    ['all is there', {}, {}, []],
    ['only markup', { message: '<p><b>Leak</b>&nbsp;&nbsp;</p>' }, {}, ['message']],
    ['a document where a picture is needed', { files: [form.files[2]] }, {}, ['files']],
    ['a picture that was picked as a document', { files: [form.files[3]] }, {}, []],
    ['a category without pictures', { files: [], category: 22 }, {}, []],
    ['no category', { category: null }, {}, ['category']],
    ['no place at all', { building: null, area: null }, {}, ['building', 'area']],
    ['no place is asked for', { building: null, area: null }, { showLocation: false }, []],
    ['no common area', { area: 'CommonArea' }, {}, ['commonArea']],
    ['no unit', { area: 'Apartment' }, {}, ['unit']],
  ])('what is missing: %s', (_, fields, settings, expected) => {
    const errors = findErrors(ticketRules({ ...options, ...settings }), { ...form, ...fields });
    expect(Object.keys(errors)).toEqual(expected);
  });
});

describe('a step in which people are chosen', () => {
  const at = (day: number, hour: number, minute: number, second = 0) => ({
    year: 2024,
    month: 5,
    day,
    hour,
    minute,
    second,
  });
  const step: PeopleForm = {
    ...emptyStep,
    users: [{ id: 5, name: 'Ann' }],
    notifications: ['sms'],
    isEmergency: true,
    dueDate: '2024-05-10',
    dueTime: 0,
    isRecurring: true,
    endDate: '2024-05-31',
  };

  test('what is sent now is sent once, and midnight is a time', () => {
    expect(peopleBody(step, false)).toEqual({
      recipientIds: [5],
      notifyRecipientsEmail: false,
      notifyRecipientsSms: true,
      notifyRecipientsVoice: false,
      emergency: true,
      dueDate: at(10, 0, 0),
      scheduledDate: null,
      priority: null,
      isScheduledIssue: false,
      startDateDto: null,
      isRecurringIssue: false,
      endDateDto: null,
      frequency: 'Daily',
    });
  });

  test('a day without a time gets the current one', () => {
    jest.useFakeTimers({ now: dayjs('2024-05-01T13:45:10').valueOf() });
    const later = { isSendingNow: false, sendDate: '2024-05-12', sendTime: 570 };
    const dates = { dueDate: null, scheduledDate: '2024-05-10', scheduledTime: null };
    const body = peopleBody({ ...step, ...later, ...dates }, true);
    jest.useRealTimers();
    expect(body).toMatchObject({
      assigneeIds: [5],
      notifyAssigneesSms: true,
      scheduledDate: at(10, 13, 45, 10),
      startDateDto: at(12, 9, 30),
      isRecurringIssue: true,
      endDateDto: at(31, 0, 0),
    });
  });

  test.each<[Partial<PeopleForm>, string[]]>([
    [{ endDate: null }, []],
    [{ isSendingNow: false, endDate: null }, ['sendDate', 'endDate']],
    [{ isSendingNow: false, isRecurring: false, endDate: null }, ['sendDate']],
  ])('the dates that %j needs', (fields, expected) => {
    expect(Object.keys(findErrors(peopleRules, { ...step, ...fields }))).toEqual(expected);
  });

  test('the chosen people: the first four of a floor, and the floors in their order', () => {
    const person = (name: string, id: number, floorName: string): IssueUser => ({ id, name, floorName });
    const six = [...'ABCDEF'].map((name, id) => person(name, id, '2'));
    const others = ['Ground', '10'].map((floor, id) => person('G', 10 + id, floor));
    const groups = userGroups([...others, ...six], true);
    expect(groups.map(({ title }) => title)).toEqual(['Floor 2', 'Floor 10', 'Floor Ground']);
    expect(groups[0].items.map(({ key }) => key)).toEqual(['A', 'B', 'C', 'D & 2 others']);
  });
});
