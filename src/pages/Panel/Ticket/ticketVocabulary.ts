import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';
import type { Issue } from './Issue';

type IconName = keyof typeof MaterialCommunityIcons.glyphMap;
type Value = string | null | undefined;

interface Category {
  id: number;
  /** English; `ticketVocabulary.category` translates it. */
  name: string;
  /** Its picture, an icon of MaterialCommunityIcons. */
  slug: IconName;
}

const CATEGORIES: Category[] = [
  { id: 1, name: 'Air Conditioning', slug: 'air-conditioner' },
  { id: 2, name: 'Animal', slug: 'paw' },
  { id: 3, name: 'Unit Entry', slug: 'door-open' },
  { id: 4, name: 'Appliances', slug: 'stove' },
  { id: 5, name: 'Building Rules', slug: 'clipboard-list-outline' },
  { id: 6, name: 'Cable Service Provider', slug: 'television-classic' },
  { id: 7, name: 'Cleaning', slug: 'broom' },
  { id: 8, name: 'Damages', slug: 'hammer' },
  { id: 9, name: 'Electrical', slug: 'lightning-bolt' },
  { id: 10, name: 'Elevator', slug: 'elevator-passenger' },
  { id: 11, name: 'Fire Prevention', slug: 'fire-extinguisher' },
  { id: 12, name: 'Garbage', slug: 'trash-can-outline' },
  { id: 13, name: 'General Maintenance', slug: 'wrench' },
  { id: 14, name: 'Heating', slug: 'radiator' },
  { id: 15, name: 'Insects', slug: 'bug' },
  { id: 16, name: 'Internet Service Provider', slug: 'wifi' },
  { id: 17, name: 'Laundry', slug: 'washing-machine' },
  { id: 18, name: 'Locks & Keys', slug: 'key-variant' },
  { id: 19, name: 'Lease', slug: 'file-document-outline' },
  { id: 20, name: 'Mechanical', slug: 'cog' },
  { id: 21, name: 'Natural Gas', slug: 'gas-cylinder' },
  { id: 22, name: 'Noise', slug: 'volume-high' },
  { id: 23, name: 'Notice', slug: 'bullhorn' },
  { id: 24, name: 'Odor', slug: 'scent' },
  { id: 25, name: 'Parking', slug: 'parking' },
  { id: 26, name: 'Plumbing', slug: 'pipe-wrench' },
  { id: 27, name: 'Recycling', slug: 'recycle' },
  { id: 28, name: 'Repairs', slug: 'hammer-wrench' },
  { id: 29, name: 'Rent Payment', slug: 'cash' },
  { id: 30, name: 'Security', slug: 'shield-lock' },
  { id: 31, name: 'Smoking', slug: 'smoking' },
  { id: 32, name: 'Storage', slug: 'package-variant-closed' },
  { id: 33, name: 'Theft', slug: 'robber' },
  { id: 34, name: 'Water', slug: 'water' },
  { id: 35, name: 'Water Damage - EMERGENCY', slug: 'home-flood' },
  { id: 36, name: 'Other', slug: 'dots-horizontal-circle-outline' },
  { id: 37, name: 'Advertising', slug: 'newspaper-variant-outline' },
  { id: 38, name: 'Appointments', slug: 'calendar-clock' },
  { id: 39, name: 'Contract', slug: 'file-sign' },
  { id: 40, name: 'Contractors', slug: 'account-hard-hat' },
  { id: 41, name: 'Eviction', slug: 'home-export-outline' },
  { id: 42, name: 'General Financial', slug: 'finance' },
  { id: 43, name: 'Government', slug: 'bank' },
  { id: 44, name: 'Renewals', slug: 'calendar-refresh' },
  { id: 45, name: 'Renovations', slug: 'format-paint' },
  { id: 46, name: 'Rent', slug: 'cash-multiple' },
  { id: 47, name: 'Rental Board', slug: 'gavel' },
  { id: 48, name: 'Sublet', slug: 'account-switch' },
];

const priorityColors: Record<string, string> = {
  Urgent: Colors.red,
  Serious: Colors.orange,
  Normal: Colors.gunPowder,
};

const activityColors: Record<string, string> = { NewIssue: 'green', AwaitingReply: 'orange' };

const statuses: Record<string, { text: string; background: string; label: () => string }> = {
  Open: {
    text: Colors.red_2,
    background: Colors.red_6,
    label: () => strings.ticketDetail.label.reportProgress,
  },
  Resolved: {
    text: Colors.success,
    background: Colors.green_6,
    label: () => strings.ticketDetail.label.resolveReason,
  },
  Canceled: {
    text: '#FFFFFF',
    background: Colors.grey_2,
    label: () => strings.ticketDetail.label.cancelReason,
  },
};

const subStatus = (value: Value) => getText(`filterValues.subStatus.${value}`) ?? value;

/** Texts, colours and icons for the server's values. A value that is not known gives none. */
export const ticketVocabulary = {
  CATEGORIES,
  iconForCategory: (categoryId: unknown): IconName | null =>
    CATEGORIES.find(({ id }) => id === categoryId)?.slug ?? null,

  status: (value: Value) => getText(`filterValues.status.${value}`),
  subStatus,
  activity: (value: Value) => getText(`filterValues.activity.${value}`) ?? '',
  priority: (value: Value): string => getText(`filterValues.priority.${value}`) ?? value ?? '',
  /** Some categories have no translation: the server's name stands in. */
  category: (name: Value): string => getText(`selectValues.ticketCategories.${name}`) ?? name ?? '',
  type: (value: Value): string => getText(`selectValues.ticketType.${value}`) ?? value ?? '',

  activityTagColor: (value: Value) => activityColors[value ?? ''] ?? 'blue',
  priorityTextColor: (value: Value): string | undefined => priorityColors[value ?? ''],
  statusTextColor: (value: Value): string | undefined => statuses[value ?? '']?.text,
  statusBgColor: (value: Value): string | undefined => statuses[value ?? '']?.background,
  /** The title of the choice of a sub-status. */
  statusLabel: (value: Value): string | undefined => statuses[value ?? '']?.label(),

  /** The sub-statuses that the ticket can take under a status. */
  getSubStatusOptions(status: Value, ticket: Issue | null | undefined) {
    if (!status || !(status in statuses)) return null;
    return ticket?.substatusOptions
      ?.find(({ key }) => key === status)
      ?.value?.map((value) => ({ name: subStatus(value)!, value }));
  },
};
