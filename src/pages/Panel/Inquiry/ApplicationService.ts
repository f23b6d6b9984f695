import type { DateTimeObject } from '#/core/formats';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { NetworkRequest } from '#/network/NetworkRequest';

export interface ApplicationStart {
  /** The applicant is a tenant, of whom the server makes a lead contact. */
  createLeadContactFromTenant: boolean;
  desiredMoveInDateDto: DateTimeObject;
  email: string;
  leadContactId: number | null;
  rentalApplicationFormType: 'sendLinkToApplicants';
  rentalApplicationLeadContactType: 'CoApplicant';
  spaces: { unitId: number; price: number }[];
  tenantId: number | null;
  rentalApplicationTypeId: number;
}

export const ApplicationService = {
  async fetchTypes() {
    const { data } = await new NetworkRequest(endpoints.inquiry.applicationCreateOptions)
      .prepare({ method: 'GET' })
      .execute<{ data?: { availableTypes?: { id: number; typeName: string }[] | null } }>();
    return data?.availableTypes ?? [];
  },
  /** The server sends the applicants a link. Never waits for the connection. */
  startApplication: (bodyParams: ApplicationStart) =>
    createRecord({
      endpoint: endpoints.application.startApplication,
      key: 'CREATE_APPLICATION',
      bodyParams,
      needsReply: true,
    }),
};
