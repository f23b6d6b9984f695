/**
 * Words the linking of an existing policy to a unit: entering its ID, waiting, then success or
 * failure. The insuranceCompanyName placeholder sits in single braces and must survive rewording.
 * policyNotFound ends in 'at ' so contact details can follow.
 */
export default {
  linkPolicyTitle: 'Link policy',
  findAndLinkPolicy: 'Find and link policy',
  linkPolicyDescription:
    'If you already have an insurance policy you purchased through BrokerLink, you can link it to your current unit. This will provide your landlord with the information they need to verify your home is insured.',
  pleaseEnterPolicyID: 'Please enter your {insuranceCompanyName} policy ID',
  policyId: 'Policy ID',
  linkPolicy: 'Link policy',
  lookingForPolicy: 'Looking for policy',
  processWaiting: 'This process may take up to 1 minute.',
  pleaseWait: 'Please wait',
  policyHasBeenFound: 'Policy has been found and linked',
  policyNotFound:
    'Policy has not been found or is already linked to another user. Please try a different policy ID or contact support at ',
};
