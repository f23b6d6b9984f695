/*
 * Keeps vendors, bills, payments and recurring bills in arrays in memory, fills them with sample
 * data while the module loads, and answers the requests that read and change them. A bill stores
 * its lines, taxes and flags but none of its totals: amountsOf works these out at each reading,
 * factsOf adds status and names, and rowOf and detailsOf shape the result for lists and pages.
 * Payments stand apart and point to their bill by billId, so a new or cancelled payment shows at
 * the next reading. The cost of a ticket is stored, though, and sumUpTicket has to renew it when a
 * bill joins or leaves one. The sample bills depend on order: the taxes, vendors and helpers come
 * first, then the loop, then the one bill that refers to two bills of the loop.
 */
import Big from 'big.js';
import type { Hono } from 'hono';
import {
  buildings,
  byId,
  companyName,
  employees,
  nextId,
  owners,
  pick,
  plain,
  projects,
  units,
  userById,
  vendors as vendorSeeds,
} from '../company';
import type { DateParts } from '../dates';
import { dayAgo, fromParts } from '../dates';
import type { Row } from '../lists';
import { addList, amount, chip, choice, day, pickOne, text } from '../lists';
import { addRecord } from '../records';
import { needManager, refuse, whoAsks } from '../session';
import { tickets } from '../tickets';
import { drawnPicture, textFile, uploadedFile } from './files';
import { categoryName } from './tickets';

/**
 * The ids of sub-categories come from the category: 1 gives 10, 11 and 12, and 2 gives 20 and 21.
 * They stay unique as long as a category has at most ten of them. A bill stores the sub-category's
 * id alone, and factsOf finds the category through it.
 */
const categories = [
  { id: 1, name: 'Maintenance', subs: ['Plumbing', 'Electricity', 'Painting'] },
  { id: 2, name: 'Administration', subs: ['Insurance', 'Accounting'] },
].map(({ id, name, subs }) => ({
  id,
  expenseCategoryName: name,
  expenseSubCategories: subs.map((sub, index) => ({ id: id * 10 + index, expenseSubCategoryName: sub })),
}));
/**
 * Rates are fractions of the subtotal, so 0.05 adds 5 to 100.
 */
const gst = { id: 1, name: 'GST', rate: 0.05 };
const qst = { id: 2, name: 'QST', rate: 0.09975 };
/**
 * billFrom falls back on a group when the form sends no tax lines of its own.
 */
const taxGroups = [{ id: 7, name: 'GST + QST', taxInfoList: [gst, qst] }];
const paymentMethods = ['Check', 'Interac', 'DirectDebit', 'WireTransfer', 'CreditCard', 'Cash'];

/**
 * Rounds to two decimals, a half going up (8.125 becomes 8.13), and leaves Big for a plain number.
 * Use it at the end of a calculation, since rounding between the steps would add up to another
 * total.
 */
const cents = (value: Big) => Number(value.toFixed(2));
/**
 * Missing amounts count as 0 and an empty list gives 0. The result stays a Big, so that callers
 * can go on calculating without the errors of binary fractions.
 */
const sum = (values: (number | undefined)[]) =>
  values.reduce<Big>((all, value) => all.plus(value ?? 0), new Big(0));

// Vendors

const serviceTypes = ['Plumbing', 'Air conditioning', 'Elevators', 'Electricity', 'Painting', 'Cleaning'].map(
  (name, index) => ({ id: index + 1, name }),
);

/**
 * A vendor keeps the ids of its services and buildings, and addVendors looks up the names when
 * they are read. The trade of each seed must be one of serviceTypes, or loading stops here. The
 * buildings are the first one, two or three, in turn.
 */
const vendors: (Row & { id: number; vendorName: string; buildingIds: number[] })[] = vendorSeeds.map(
  ({ id, name, trade, email, phone }, index) => ({
    id,
    vendorName: name,
    vendorLegalName: `${name} inc.`,
    serviceTypeIds: [serviceTypes.find((type) => type.name === trade)!.id],
    phoneNumber: phone,
    phoneNumberExtension: index % 2 ? null : '22',
    mobileNumber: null,
    faxNumber: null,
    email,
    webSite: `https://${plain(name).replace(/[^a-z]/g, '')}.test`,
    isAvailable24h: index % 2 === 0,
    buildingIds: buildings.slice(0, 1 + (index % 3)).map((building) => building.id),
    internalNotes: index ? '' : '<p>Calls back within the hour.</p>',
  }),
);

// Bills

type Bill = Row & { id: number; isCancelled: boolean; subStatus: string };
/**
 * Cancelled bills stay in here with a flag. addBill counts on that: it takes the next id from the
 * length, so removing a bill would hand out an id a second time.
 */
const bills: Bill[] = [];
/**
 * Cancelled payments stay as well, for the lists and their histories, and pay numbers by the
 * length in the same way.
 */
const payments: (Row & { id: number; billId: number; totalAmount: number })[] = [];

/**
 * Stores a bill made of defaults and the given values. The values come last and win, even a key
 * that is there but undefined, so leave a key out to keep its default. The lists among the
 * defaults matter: amountsOf and rowOf go through them without asking whether they exist.
 */
function addBill(values: Row) {
  const id = 8001 + bills.length;
  const bill: Bill = {
    id,
    billNumber: `B-${id}`,
    payorName: companyName,
    payeeName: companyName,
    billingDate: dayAgo(0),
    dueDate: dayAgo(-30),
    createdDay: dayAgo(0),
    creatorName: employees[0]!.name,
    subStatus: 'None',
    isCancelled: false,
    isQuickBill: true,
    isBilled: false,
    isUseLineItems: true,
    billItems: [],
    billExtraItems: [],
    taxes: [],
    billTags: [],
    billableType: 'NonBillable',
    subCategoryId: 10,
    relatedTimeEntriesPerBuilding: [],
    relatedIds: [],
    receipts: [],
    ...values,
  };
  bills.push(bill);
  return bill;
}

/**
 * A cancelled payment no longer counts as paid, which is what makes the bill owing again.
 */
const paymentsOf = (id: number) =>
  payments.filter((one) => one.billId === id && one.billPaymentStatus !== 'Cancelled');

/**
 * Adds up lines, worked hours, related bills and extras, then the taxes on all of it. Related
 * bills count with their own total, taxes included, through a call of this function for each. A
 * bill must therefore not lead back to itself through relatedIds, or the calls would not end.
 */
function amountsOf(bill: Bill): Row {
  const hours = sum(bill.relatedTimeEntriesPerBuilding.map((line: Row) => line.amount));
  const related = sum(bill.relatedIds.map((id: number) => amountsOf(byId(bills, id)!).totalAmount));
  const extra = sum(bill.billExtraItems.map((item: Row) => item.amount));
  // The company's own sample bill has no lines, but 330 for hours, twice 186.83 for related bills
  // and 13 for extras, which makes 716.66.
  const subTotal = sum(bill.billItems.map((item: Row) => item.amount))
    .plus(hours)
    .plus(related)
    .plus(extra);
  // An amount that was set by hand wins over the rate. The amounts shown are rounded one by one,
  // so they can differ from the total by a cent: 162.50 has taxes of 8.125 and 16.209375, shown as
  // 8.13 and 16.21, which would make 186.84, while the total is 186.834375 and becomes 186.83.
  const billTaxInfoes = bill.taxes.map((tax: Row) => ({
    taxName: tax.name,
    taxRate: tax.rate,
    taxAmount: tax.amount ?? cents(subTotal.times(tax.rate)),
  }));
  // Rounded once, as people check it.
  const total = bill.taxes.reduce(
    (all: Big, tax: Row) => all.plus(tax.amount ?? subTotal.times(tax.rate)),
    subTotal,
  );
  const paid = sum(paymentsOf(bill.id).map((one) => one.totalAmount));
  // The total is rounded before the payments are taken off. Otherwise 186.83 paid on 186.834375
  // would leave a fraction of a cent, and statusOf would call the bill partially paid for good. A
  // cancelled bill owes nothing, whatever was paid.
  return {
    billTaxInfoes,
    billTimeTrackingTimeEntriesAmount: cents(hours),
    subTotalAmount: cents(subTotal),
    totalAmount: cents(total),
    amountPaid: cents(paid),
    notAppliedPaymentAmount: 0,
    amountOwing: bill.isCancelled ? 0 : Number(total.round(2).minus(paid)),
  };
}

/**
 * The order matters: a cancelled bill owes 0 too and would otherwise pass for paid. A bill whose
 * total is 0 counts as paid from the start.
 */
function statusOf({ isCancelled }: Bill, { amountOwing, amountPaid }: Row) {
  if (isCancelled) return 'Cancelled';
  if (amountOwing <= 0) return 'Paid';
  return amountPaid ? 'PartiallyPaid' : 'NotPaid';
}

/** What a bill's row and its page both tell. */
function factsOf(bill: Bill): Row {
  // These three are taken out so that rows do not carry them; detailsOf puts them back for the
  // page.
  const { subTotalAmount, billTaxInfoes, billTimeTrackingTimeEntriesAmount, ...amounts } = amountsOf(bill);
  // Days are year-month-day texts, so comparing them as text puts them in order of time. A bill
  // that is due today is not late yet. Being late is worked out at each reading and shows as
  // Overdue only where the stored sub-status is None, so a bill that waits for review keeps saying
  // so.
  const isLate = amounts.amountOwing > 0 && bill.dueDate < dayAgo(0);
  const ticket = byId(tickets, bill.issueId);
  // The sub-category of a bill has to be one of those in categories, because both names below are
  // read without a fallback.
  const category = categories.find(({ expenseSubCategories: subs }) => byId(subs, bill.subCategoryId))!;
  return {
    id: bill.id,
    billNumber: bill.billNumber,
    billStatus: statusOf(bill, amounts),
    billSubStatus: bill.subStatus === 'None' && isLate ? 'Overdue' : bill.subStatus,
    billingDate: bill.billingDate,
    dueDate: bill.dueDate,
    payorName: bill.payorName,
    payeeName: bill.payeeName,
    ...amounts,
    buildingName: byId(buildings, bill.buildingId)?.name ?? null,
    unitName: byId(units, bill.unitId)?.name ?? null,
    projectName: byId(projects, bill.projectId)?.name ?? null,
    expenseCategoryName: category.expenseCategoryName,
    expenseSubCategoryName: byId(category.expenseSubCategories, bill.subCategoryId)!.expenseSubCategoryName,
    billableType: bill.billableType,
    issueId: ticket?.id ?? null,
    issueGeneratedId: ticket ? `T-${ticket.id}` : null,
    issueCategoryId: ticket?.categoryId ?? null,
    issueCategoryName: ticket ? categoryName(ticket.categoryId) : null,
    issueDescription: ticket?.description ?? null,
  };
}

/**
 * Adds to the facts what the lists need besides, some of it under a second name. Tags become one
 * text here, while detailsOf leaves them as a list.
 */
function rowOf(bill: Bill): Row {
  const facts = factsOf(bill);
  return {
    ...facts,
    // The lists of an owner's expenses call these by other names than the list of bills.
    expensesCategoryName: facts.expenseCategoryName,
    expensesSubCategoryName: facts.expenseSubCategoryName,
    timeTrackingProjectName: facts.projectName,
    creatorName: bill.creatorName,
    createdDay: bill.createdDay,
    descriptionBrief: bill.description ?? null,
    tags: bill.billTags.join(', '),
  };
}

/**
 * Related bills appear as full rows with their id repeated as billId. Receipts are stored as bare
 * addresses, so their place in the list serves as their id.
 */
function detailsOf(bill: Bill): Row {
  const { subTotalAmount, billTaxInfoes, billTimeTrackingTimeEntriesAmount } = amountsOf(bill);
  return {
    ...factsOf(bill),
    subTotalAmount,
    billTaxInfoes,
    isUseLineItems: bill.isUseLineItems,
    billItems: bill.billItems,
    billExtraItems: bill.billExtraItems,
    billTimeTrackingTimeEntriesAmount,
    relatedTimeEntriesPerBuilding: bill.relatedTimeEntriesPerBuilding,
    relatedExpenses: bill.relatedIds.map((billId: number) => ({ ...rowOf(byId(bills, billId)!), billId })),
    billTags: bill.billTags,
    description: bill.description,
    billReceiptImages: bill.receipts.map((previewUrl: string, id: number) => ({ id, previewUrl })),
    isQuickBill: bill.isQuickBill,
    isBilled: bill.isBilled,
    approvalStatusChangedByUserName: bill.approvalStatusChangedByUserName,
    approvalStatusChangedDate: bill.approvalStatusChangedDate,
  };
}

/**
 * Sorts a copy, so bills keeps the order in which it was filled. Of two bills from the same day,
 * the one with the higher id comes first.
 */
const newestFirst = (list: Bill[]) =>
  list.toSorted((a, b) => b.billingDate.localeCompare(a.billingDate) || b.id - a.id);

/** Cancelled ones only for who asks for them. */
export const billRows = (which: (bill: Bill) => boolean, { isShowCancelledItem }: Row) =>
  newestFirst(
    bills.filter((bill) => which(bill) && (isShowCancelledItem === 'true' || !bill.isCancelled)),
  ).map(rowOf);

/**
 * Records a payment without checking it: the caller has to make sure that the amount fits what is
 * owed. The bill itself is not touched, as amountsOf finds the payment by billId.
 */
function pay(bill: Bill, { totalAmount, datePaid, ...values }: Row, userName: string) {
  const id = 9001 + payments.length;
  // Names and amounts as the history tells them, with keys that start with a capital, unlike those
  // of the payment.
  const additionalData = {
    TotalAmount: totalAmount,
    PaymentMethod: values.paymentMethod,
    DatePaid: datePaid,
  };
  // The order of the spread is a rule: values may replace the two empty defaults above it, but not
  // the id, the bill, the status or the history below it, even if a request body has such keys.
  payments.push({
    chequeNumber: null,
    internalNotes: null,
    ...values,
    id,
    billId: bill.id,
    billPaymentName: `P-${id}`,
    billPaymentStatus: 'Applied',
    totalAmount,
    datePaid,
    billPaymentHistories: [{ event: 'Created', eventTime: datePaid, userName, additionalData }],
  });
}

/**
 * Leaves out the history, which lists do not need, and reads the names from the bill, so they are
 * not stored twice.
 */
function paymentFacts({ billPaymentHistories, ...payment }: (typeof payments)[number]): Row {
  const { payorName, payeeName, billNumber } = byId(bills, payment.billId)!;
  return { ...payment, payorName, payeeName, billNumber };
}
/**
 * The list calls the building's name building, while paymentDetails calls it buildingName.
 */
function paymentRow(payment: (typeof payments)[number]): Row {
  const { buildingName, expenseCategoryName, expenseSubCategoryName } = factsOf(byId(bills, payment.billId)!);
  return { ...paymentFacts(payment), building: buildingName, expenseCategoryName, expenseSubCategoryName };
}
const paymentDetails = (payment: (typeof payments)[number]): Row => ({
  ...paymentFacts(payment),
  buildingName: factsOf(byId(bills, payment.billId)!).buildingName,
  billPaymentHistories: payment.billPaymentHistories,
});

/** A ticket knows what it has cost. */
function sumUpTicket(id: unknown) {
  // An id that belongs to no ticket changes nothing, so callers can pass the empty issueId of a
  // bill without asking first.
  const ticket = byId(tickets, id);
  // The sum is made anew from all bills of the ticket that are not cancelled, so calling this
  // twice does no harm. It has to run after the bill was stored or changed.
  const own = bills.filter(({ issueId, isCancelled }) => issueId === ticket?.id && !isCancelled);
  if (ticket) ticket.expenseAmount = cents(sum(own.map((bill) => amountsOf(bill).totalAmount)));
}

/**
 * Multiplied with Big, because plain numbers would turn 1.1 times 3 into 3.3000000000000003.
 */
const item = (itemName: string, quantity: number, price: number) => ({
  itemName,
  quantity,
  price,
  amount: Number(new Big(quantity).times(price)),
});

const jobs = [
  'Leaking pipe',
  'New light fixtures',
  'Repainted hallway',
  'Elevator inspection',
  'Deep cleaning',
];

/** Two years of work in all buildings. Every third one was for a ticket, and costs what the ticket says. */
for (let index = 0; index < 36; index++) {
  // Takes 0, 3, 6 and so on to the first, second and third ticket whose id can be divided by 3.
  // When those run out, the bill is treated like one without a ticket.
  const ticket = index % 3 ? undefined : tickets.filter(({ id }) => id % 3 === 0)[index / 3];
  const issueId = ticket?.id;
  // A bill for a ticket belongs to the ticket's building; the others take theirs by index.
  const building = byId(buildings, ticket?.locationBuildingId) ?? pick(buildings, index);
  const owner = byId(owners, building.ownerId)!;
  // The bills are nine days apart and end up in order of time: index 0 is 318 days old and index
  // 35 is 3 days old.
  const age = 3 + (35 - index) * 9;
  // The remainders of the index spread the cases: an owner pays where index % 4 is 1, the company
  // pays for an owner where it is 2, and every fifth bill belongs to a project. A bill for a
  // ticket costs 180 without tax, another one 120 + 42.50 before tax. Index 32 is 30 days old and
  // due today, so it is not overdue.
  const bill = addBill({
    payorId: index % 4 === 1 ? owner.id : null,
    payorName: index % 4 === 1 ? owner.name : companyName,
    payeeName: pick(vendors, index).vendorName,
    vendorId: pick(vendors, index).id,
    buildingId: building.id,
    projectId: index % 5 ? null : 92,
    billingDate: dayAgo(age),
    dueDate: dayAgo(age - 30),
    createdDay: dayAgo(age),
    subCategoryId: 10 + (index % 3),
    billableType: index % 4 === 2 ? 'BillableToOwner' : 'NonBillable',
    subStatus: index === 35 || index === 31 ? 'PendingReview' : 'None',
    isCancelled: index === 20,
    description: pick(jobs, index),
    issueId,
    billItems: issueId
      ? [item(pick(jobs, index), 1, 180)]
      : [item(pick(jobs, index), 1.5, 80), item('Material', 1, 42.5)],
    taxes: issueId ? [] : [gst, qst],
    receipts: index % 6 ? [] : [drawnPicture(`Receipt ${index + 1}`)],
  });
  // After addBill, as the sum is read from bills.
  sumUpTicket(issueId);
  // The older bills are paid and those from index 24 on are left open, so the lists show both. The
  // cancelled one, index 20, gets no payment.
  if (index < 24 && !bill.isCancelled) {
    const { totalAmount } = amountsOf(bill);
    // Indexes 0, 7, 14 and 21 get a part only: 100 of 186.83 leaves index 7 with 86.83 to pay. The
    // others get the rounded total, which brings what is owed to exactly 0.
    const part = index % 7 ? totalAmount : 100;
    const values = {
      totalAmount: part,
      datePaid: dayAgo(age - 10),
      paymentMethod: pick(paymentMethods, index),
    };
    pay(bill, values, employees[4]!.name);
  }
}

// What the company itself has worked for an owner, and paid for one.
const hoursOf = (taskName: string, employee: number, hours: number, pricePerHour: number) => ({
  taskName,
  employeeName: employees[employee]!.name,
  buildingName: buildings[1]!.name,
  workedTimeInHours: hours,
  workedTimeInMinutes: hours * 60,
  pricePerHour,
  amount: hours * pricePerHour,
});
// Has to come after the loop, since it takes the ids of two of its bills. The amounts of the
// extras are fixed here, not worked out from quantity and price later: 0.1 of the 330 for hours is
// 33, and a discount is a negative amount.
addBill({
  payorId: 51,
  payorName: owners[0]!.name,
  buildingId: 2,
  projectId: 92,
  billingDate: dayAgo(1),
  isQuickBill: false,
  isUseLineItems: false,
  relatedTimeEntriesPerBuilding: [hoursOf('Repairs', 3, 2.5, 60), hoursOf('Cleaning', 5, 4, 45)],
  relatedIds: [bills[1]!.id, bills[5]!.id],
  billExtraItems: [
    {
      billExtraItemType: 'PercentageOfSubTotal',
      description: 'Management',
      quantity: 0.1,
      price: 330,
      amount: 33,
    },
    { billExtraItemType: 'Amount', description: 'Loyalty discount', quantity: 1, price: -20, amount: -20 },
  ],
});

/** The days on which the hours of a bill were worked. */
const timeEntries = (bill: Bill) =>
  bill.relatedTimeEntriesPerBuilding.flatMap((line: Row, place: number) =>
    [0.5, 0.5].map((share, index) => ({
      id: bill.id * 100 + place * 10 + index,
      timeEntryDate: dayAgo(5 + index),
      employeeName: line.employeeName,
      projectName: byId(projects, bill.projectId)?.name ?? null,
      taskName: line.taskName,
      buildingName: line.buildingName,
      notes: index ? 'Second visit' : '',
      billedPrice: line.amount * share,
      totalTimeInHours: line.workedTimeInHours * share,
      totalTimeInMinutes: line.workedTimeInMinutes * share,
    })),
  );

// Bills that come again and again

const recurringBills = (
  [
    ['Clean & Co.', 'Monthly', 450],
    ['Ascenseurs Nordik', 'Quarterly', 1250.5],
    ['CoolAir', 'Yearly', 980],
  ] as const
).map(([payee, frequency, price], index) => ({
  id: 7001 + index,
  payee,
  payor: companyName,
  frequency,
  billAmount: price,
  status: 'Active',
  startDate: dayAgo(400 - index * 50),
  endDate: index ? null : dayAgo(-300),
  nextDueDate: dayAgo(-12 - index * 9),
  createDay: dayAgo(400 - index * 50),
  description: 'Contract',
}));

/**
 * Turns the form into a stored bill, with its payments if some were sent. The checks and the
 * lookup of uploaded receipts come before addBill stores anything, so a refused form leaves no
 * bill behind.
 */
function billFrom(body: Row, userName: string) {
  const { payorType, payeeType, payeeReferenceId, billingDateDto, duePeriod, taxGroupId } = body;
  if (!body.billItems?.length || !billingDateDto)
    refuse(400, 'A bill needs a date and something to pay for.');
  const building = byId(buildings, body.buildingId);
  const owner = building && byId(owners, building.ownerId);
  // The owner is found through the building, so a bill that the company does not pay itself needs
  // a known building.
  if (payorType !== 'PropertyManagement' && !owner) refuse(400, 'Who owns this building?');
  const vendor = byId(vendors, payeeReferenceId);
  if (payeeType === 'Vendor' && !vendor) refuse(400, 'This vendor does not exist.');
  const billingDate = fromParts(billingDateDto as DateParts)!.slice(0, 10);
  // Starting at noon keeps the day right when the clocks change in between. setDate carries over
  // the end of a month: day 20 of a month with 31 days plus 30 is day 50, which becomes day 19 of
  // the next. The due date is then written in local time to match.
  const due = new Date(`${billingDate}T12:00`);
  due.setDate(due.getDate() + Number(duePeriod));
  const group = byId(taxGroups, taxGroupId);
  // Tax lines from the form win over the group. Their amount is kept only if somebody has
  // overwritten it; null makes amountsOf calculate it from the rate. With no lines and no known
  // group there is no tax.
  const taxes = body.billTaxInfoes.length
    ? body.billTaxInfoes.map((tax: Row) => ({
        name: tax.taxName,
        rate: tax.taxRate,
        amount: body.isTaxOverWritten ? tax.taxAmount : null,
      }))
    : (group?.taxInfoList ?? []);
  // The bill number is spread in only when there is one, because an undefined key would replace
  // the default made from the id. New bills start as PendingReview, unlike the default None.
  const bill = addBill({
    ...(body.billNumber && { billNumber: body.billNumber }),
    payorId: payorType === 'PropertyManagement' ? null : owner!.id,
    payorName: payorType === 'PropertyManagement' ? companyName : owner!.name,
    payeeName:
      payeeType === 'Vendor'
        ? vendor!.vendorName
        : payeeType === 'CondoAssociation'
          ? owner!.name
          : companyName,
    vendorId: vendor?.id ?? null,
    buildingId: body.buildingId,
    unitId: body.unitId,
    projectId: body.projectId,
    issueId: body.issueId,
    billingDate,
    dueDate: due.toLocaleDateString('en-CA'),
    creatorName: userName,
    subStatus: 'PendingReview',
    subCategoryId: body.expenseSubCategoryId,
    description: body.description,
    billTags: body.billTags,
    billableType: body.billableType,
    billItems: body.billItems,
    billExtraItems: body.billExtraItems,
    taxes,
    receipts: body.tempImagesId.map((id: number) => uploadedFile(id).url),
  });
  // What is sent along with a new bill pays it in full: the amount comes from amountsOf, which
  // needs the stored bill, and replaces any amount in the form.
  for (const { datePaidDto, ...payment } of body.billPayments) {
    const datePaid = fromParts(datePaidDto)!.slice(0, 10);
    pay(bill, { ...payment, datePaid, totalAmount: amountsOf(bill).totalAmount }, userName);
  }
  return bill;
}

/**
 * Shared by the list of all bills and the list of one vendor's bills.
 */
const billColumns = { buildingName: chip, billStatus: pickOne, billingDate: day, totalAmount: amount };
const billPermissions = {
  canApproveAndDenyBill: true,
  canCreateBill: true,
  canEditBill: true,
  canViewRecurringBill: true,
};

/**
 * Registers the vendors' list, page, form choices and changes, and the bills of one vendor.
 */
function addVendors(api: Hono) {
  const toOption = ({ id, name }: { id: number; name: string }) => ({ buildingId: id, buildingName: name });
  const servicesOf = (ids: number[]) => serviceTypes.filter(({ id }) => ids.includes(id));
  const placesOf = (ids: number[]) => buildings.filter(({ id }) => ids.includes(id));
  addList(api, 'Vendors', {
    rows: () =>
      vendors.map(({ serviceTypeIds, buildingIds, ...vendor }) => {
        // Cancelled bills need no filter here, as they owe 0.
        const own = bills.filter((bill) => bill.vendorId === vendor.id);
        const balance = cents(sum(own.map((bill) => amountsOf(bill).amountOwing)));
        return {
          ...vendor,
          balance,
          balanceStatus: balance > 0 ? 'Owing' : 'GoodStanding',
          serviceTypes: servicesOf(serviceTypeIds)
            .map(({ name }) => name)
            .join(', '),
          affiliatedBuildings: placesOf(buildingIds)
            .map(({ name }) => name)
            .join(', '),
        };
      }),
    columns: {
      vendorName: text,
      balanceStatus: { ...pickOne, isDefaultFilter: true },
      serviceTypes: chip,
      affiliatedBuildings: choice,
      balance: amount,
    },
    permissions: { canCreateVendor: true },
  });
  addRecord(api, 'Vendors', {
    rows: () => vendors,
    documentType: 'VendorDocument',
    documentsName: 'vendorDocuments',
    // Swaps the stored ids for whole services and for buildings as the form's options have them,
    // so that chosen and possible buildings have the same shape.
    details: ({ serviceTypeIds, buildingIds, ...vendor }) => ({
      ...vendor,
      vendorServiceTypes: servicesOf(serviceTypeIds),
      vendorAffilatedBuildings: placesOf(buildingIds).map(toOption),
      affilatedBuildingOptions: buildings.map(toOption),
    }),
    permissions: () => ({ canEditVendor: true }),
  });
  api.get('/Vendors/CreateOptions', (c) =>
    c.json({
      data: {
        vendorServiceTypeOptions: [{ groupName: 'Building services', vendorServiceTypes: serviceTypes }],
        buidlingOptions: buildings.map(toOption),
      },
    }),
  );
  api.post('/Vendors', async (c) => {
    needManager(c);
    // The form says website where the records say webSite, so it is taken out and stored under the
    // other name.
    const { affilatedBuildingIds = [], website = null, ...body } = await c.req.json();
    if (!body.vendorName || !body.serviceTypeIds?.length) refuse(400, 'A vendor needs a name and a service.');
    // The id stands last, so one in the body cannot replace it.
    const vendor = { ...body, webSite: website, buildingIds: affilatedBuildingIds, id: nextId() };
    vendors.push(vendor);
    return c.json({ id: vendor.id });
  });
  api.post('/Vendors/:id/Action/AddAffilatedBuildings', async (c) => {
    needManager(c);
    const vendor = byId(vendors, c.req.param('id')) ?? refuse(404, 'This vendor does not exist.');
    // The list that was sent replaces the old one, so it has to include the buildings that should
    // stay.
    vendor.buildingIds = (await c.req.json()).affilatedBuildingIds;
    return c.json({});
  });
  // The id in the address is text, while vendorId is a number and compared strictly, hence the
  // conversion.
  addList(api, 'Vendors/:id/Bills', {
    rows: (_user, params) => billRows(({ vendorId }) => vendorId === Number(params.id), params),
    columns: billColumns,
    permissions: billPermissions,
  });
}

/**
 * Registers three lists of an owner's bills and the sums above them. Each filter is made in two
 * steps, first with the owner's id from the address and then with the bill, so lists and sums
 * share the same rules.
 */
function addOwnerExpenses(api: Hono) {
  const isOf =
    ({ id }: Row) =>
    ({ payorId }: Bill) =>
      payorId === Number(id);
  /** Paid by the company for the owner, who hasn't got a bill for it yet. */
  const isUnbilled =
    ({ id }: Row, isInProject: boolean) =>
    (bill: Bill) =>
      bill.billableType === 'BillableToOwner' &&
      !bill.payorId &&
      !bill.isBilled &&
      !!bill.projectId === isInProject &&
      byId(buildings, bill.buildingId)?.ownerId === Number(id);
  // The keys are the last part of the addresses registered below, so renaming one changes an
  // address.
  const lists: Record<string, (params: Row) => (bill: Bill) => boolean> = {
    Bills: isOf,
    UnBilledNonProjectExpense: (params) => isUnbilled(params, false),
    UnBilledProjectExpense: (params) => isUnbilled(params, true),
  };

  api.post('/Stakeholders/:id/Bills/action/GetDashboard', (c) => {
    const params = c.req.param();
    // Adds up one field over the same rows that the lists show, already rounded, so the sum
    // matches them. The empty options leave cancelled bills out.
    const total = (which: (bill: Bill) => boolean, field: string, isCounted = (_row: Row) => true) =>
      cents(
        sum(
          billRows(which, {})
            .filter(isCounted)
            .map((row) => row[field]),
        ),
      );
    // The order of false and true decides the names: first without a project, then within one.
    const [outside, inside] = [false, true].map((isIn) => total(isUnbilled(params, isIn), 'totalAmount'));
    const isLate = ({ billSubStatus }: Row) => billSubStatus === 'Overdue';
    // A project counts for the owner as soon as one of its buildings is theirs.
    const own = buildings.filter(({ ownerId }) => ownerId === Number(params.id)).map(({ id }) => id);
    return c.json({
      data: {
        amountOwing: total(isOf(params), 'amountOwing'),
        amountOverDue: total(isOf(params), 'amountOwing', isLate),
        unBilledNonProjectExpenseAmount: outside,
        unBilledProjectExpenseAmount: inside,
        totalUnBilledExpenseAmount: cents(sum([outside, inside])),
        numberOfProjects: projects.filter(({ buildingIds }) => buildingIds.some((id) => own.includes(id)))
          .length,
        unBilledWorkedTimeInHours: 2.5,
        unBilledWorkedTimeCost: 150,
      },
    });
  });
  for (const [name, which] of Object.entries(lists)) {
    addList(api, `Stakeholders/:id/${name}`, {
      rows: (_user, params) => billRows(which(params), params),
      permissions: billPermissions,
    });
  }
}

/**
 * Registers all addresses for bills, payments and recurring bills, then those for vendors and
 * owners. Requests that change something call needManager before they touch a record.
 */
export function addExpenses(api: Hono) {
  const findBill = (id: string) => byId(bills, id) ?? refuse(404, 'This bill does not exist.');

  addList(api, 'Bills', {
    rows: (_user, params) => billRows(() => true, params),
    columns: billColumns,
    permissions: billPermissions,
  });
  addList(api, 'Bills/Payments', {
    // Newest first, from a reversed copy. Cancelled payments are listed too.
    rows: () => payments.toReversed().map(paymentRow),
    permissions: {},
  });
  // An unknown bill gives an empty list here, while the time entries below answer 404 through
  // findBill.
  addList(api, 'Bills/:id/Payments', {
    rows: (_user, { id }) => payments.filter((one) => one.billId === Number(id)).map(paymentRow),
  });
  addList(api, 'Bills/:id/TimeEntries', { rows: (_user, { id }) => timeEntries(findBill(id!)) });
  // Cancelled ones appear only when asked for, by the same text 'true' as for bills.
  addList(api, 'Bills/RecurringBills', {
    rows: (_user, { isShowCancelledItem }) =>
      recurringBills.filter(({ status }) => status !== 'Cancelled' || isShowCancelledItem === 'true'),
    columns: {
      status: { ...pickOne, isDefaultFilter: true },
      payee: chip,
      payor: choice,
      frequency: pickOne,
    },
  });

  const toBuilding = ({ id, name, ownerId }: (typeof buildings)[number]) => ({
    id,
    name,
    isCondo: byId(owners, ownerId)!.kind === 'Association',
  });
  api.get('/Bills/CreateOptions', (c) =>
    c.json({
      data: {
        availableBuildings: buildings.map(toBuilding),
        availableExpenseCategories: categories,
        availablePaymentMethodOptions: paymentMethods,
        availableProjects: projects.map(({ id, name, buildingIds }) => ({
          id,
          projectName: name,
          projectBuildings: buildingIds.map((one) => ({ id: one })),
        })),
        availableVendors: vendors.map(({ id, vendorName }) => ({ id, vendorName })),
      },
    }),
  );
  // The company itself pays for nothing in Harbour House.
  api.get('/Bills/CreateOptions/Buildings', (c) =>
    c.json({
      list: buildings.filter(({ id }) => c.req.query('payorType') === 'Owner' || id !== 4).map(toBuilding),
    }),
  );
  // Vendors come as bare ids, since the form already has their names from CreateOptions.
  api.get('/Bills/CreateOptions/Buildings/:id', (c) => {
    const id = Number(c.req.param('id'));
    return c.json({
      data: {
        availableUnits: units
          .filter(({ buildingId }) => buildingId === id)
          .map((unit) => ({ id: unit.id, name: unit.name })),
        vendorsInBuilding: vendors.filter(({ buildingIds }) => buildingIds.includes(id)).map((one) => one.id),
      },
    });
  });
  // Both kinds of payee get the same taxes, so the vendor's id is not read.
  for (const payee of ['PropertyManagement', 'Vendors/:id'])
    api.get(`/Bills/CreateOptions/Payee/${payee}`, (c) =>
      c.json({ data: { availableTaxGroups: taxGroups, availableTaxes: [gst, qst] } }),
    );

  api.post('/Bills', async (c) => {
    needManager(c);
    const bill = billFrom(await c.req.json(), userById(whoAsks(c).UserId)!.name);
    // The bill must be stored by now, or its amount would be missing from the ticket.
    sumUpTicket(bill.issueId);
    return c.json({ id: bill.id });
  });
  addRecord(api, 'Bills', {
    rows: () => bills,
    details: detailsOf,
    permissions: () => billPermissions,
    // A change without issueId takes the bill off its ticket, because the default is null.
    change(bill, { issueId = null }) {
      // The old ticket is remembered before it is overwritten, as both have to be summed up again:
      // one loses the amount and the other gains it.
      const former = bill.issueId;
      bill.issueId = issueId;
      for (const id of [former, issueId]) sumUpTicket(id);
    },
  });

  // What each decision writes into the bill. Denying also cancels it, so it owes 0 and leaves the
  // usual lists; revoking that brings it back for review.
  const decisions: Record<string, Partial<Bill>> = {
    Approve: { subStatus: 'None' },
    Deny: { subStatus: 'Denied', isCancelled: true },
    RevokeApprove: { subStatus: 'PendingReview' },
    RevokeDeny: { subStatus: 'PendingReview', isCancelled: false },
  };
  for (const [action, changes] of Object.entries(decisions)) {
    api.post(`/Bills/Action/${action}/Bills/:id`, (c) => {
      needManager(c);
      // The name and day of the last decision replace those of the one before.
      Object.assign(findBill(c.req.param('id')), changes, {
        approvalStatusChangedByUserName: userById(whoAsks(c).UserId)!.name,
        approvalStatusChangedDate: dayAgo(0),
      });
      return c.json({});
    });
  }
  api.post('/Bills/Action/Export/Bills/:id', (c) => {
    const { billNumber, totalAmount } = rowOf(findBill(c.req.param('id')));
    return c.json(textFile(`Bill ${billNumber}`, `${billNumber}: $ ${totalAmount}`));
  });

  api.get('/Bills/:id/SinglePaymentRequest', (c) => {
    const { amountOwing, totalAmount, amountPaid, notAppliedPaymentAmount } = amountsOf(
      findBill(c.req.param('id')),
    );
    return c.json({
      data: {
        amountOwing,
        totalAmount,
        amountPaid,
        notAppliedPaymentAmount,
        paymentMethodOptions: paymentMethods,
      },
    });
  });
  api.post('/Bills/:id/Payments', async (c) => {
    needManager(c);
    const bill = findBill(c.req.param('id'));
    const body = await c.req.json();
    // Read at the moment of paying, so earlier payments are already taken off.
    const { amountOwing } = amountsOf(bill);
    // Written as a negated condition so that a missing amount or one that is not a number is
    // refused too. With 86.83 owed, 86.84 is too much. A cancelled bill owes 0 and takes no
    // payment at all.
    if (!(body.totalAmount > 0 && body.totalAmount <= amountOwing)) refuse(400, 'This is more than is owed.');
    pay(
      bill,
      { ...body, datePaid: new Date(body.datePaid).toLocaleDateString('en-CA') },
      userById(whoAsks(c).UserId)!.name,
    );
    return c.json({});
  });
  addRecord(api, 'Bills/Payments', { rows: () => payments, details: paymentDetails });
  api.post('/Bills/Action/Cancel/Payments/:id', (c) => {
    needManager(c);
    const payment = byId(payments, c.req.param('id')) ?? refuse(404, 'This payment does not exist.');
    const userName = userById(whoAsks(c).UserId)!.name;
    // The payment stays in the list, but paymentsOf skips it from now on, so what the bill owes
    // goes up again.
    payment.billPaymentStatus = 'Cancelled';
    payment.billPaymentHistories.push({ event: 'Cancelled', eventTime: new Date().toISOString(), userName });
    return c.json({});
  });

  addRecord(api, 'Bills/RecurringBills', {
    rows: () => recurringBills,
    // These bills are stored in a shape of their own and get the names of ordinary bills here. The
    // tax is worked out on the way, for 450 it is 22.50, and subTotal is the amount without it.
    details: ({ id, payor, payee, status, billAmount, ...bill }) => ({
      billNumber: `R-${id}`,
      recurringBillStatus: status,
      startDate: bill.startDate,
      endDate: bill.endDate,
      frequency: bill.frequency,
      payorName: payor,
      payeeName: payee,
      buildingName: buildings[0]!.name,
      subTotal: billAmount,
      taxInfoList: [
        { taxName: gst.name, taxRate: gst.rate, taxAmount: cents(new Big(billAmount).times(gst.rate)) },
      ],
      isUseLineItems: true,
      lineItemList: [item(bill.description, 1, billAmount)],
      internalNotes: '<p>Renewed every year.</p>',
    }),
    permissions: () => ({ canEditRecurringBill: true }),
  });
  api.post('/Bills/Action/Cancel/RecurringBills/:id', (c) => {
    needManager(c);
    const bill = byId(recurringBills, c.req.param('id')) ?? refuse(404, 'This bill does not exist.');
    // Only the status changes; the list then hides the entry unless cancelled ones are asked for.
    bill.status = 'Cancelled';
    return c.json({});
  });

  addVendors(api);
  addOwnerExpenses(api);
}
