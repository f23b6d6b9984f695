/**
 * Captions inquiry and conversion statistics. Labels ending in a colon and a space lead straight
 * into a figure, as in 'Unique converted leases: 5'; the others stand alone as headings.
 */
export default {
  inquires: 'Inquiries',
  inquiresConvertedToLease: 'Inquiries converted to leases: ',
  inquiriesConvertedToLeaseProposal: 'Inquiries converted to lease proposals: ',
  inquiryPerChannel: 'Inquiries per channel',
  leadConversation: 'Inquiries to lease conversion',
  leaseProposal: 'Lease proposal',
  totalInquires: 'Total inquiries',
  uniqueConvertedLease: 'Unique converted leases: ',
  uniqueConvertedLeaseProposal: 'Unique converted lease proposals: ',
};
