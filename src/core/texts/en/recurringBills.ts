/**
 * Captions the recurring bills list and its filters. payor reads 'Billed to' and payee 'Paid to',
 * so swapping the keys would reverse the bill's direction.
 */
export default {
  title: 'Recurring bills',
  filters: {
    status: 'Status',
    isShowCancelled: 'Show cancelled items',
    payor: 'Billed to',
    payee: 'Paid to',
    billAmount: 'Bill amount',
    frequency: 'Frequency',
    startDate: 'Start date',
    endDate: 'End date',
    nextDueDate: 'Next due date',
    createDay: 'Creation date',
    duration: 'Duration',
    description: 'Description',
  },
};
