import type { SelectValue } from '#/core/records/SelectValue';

/** What the server settles for new tickets of one recipient type. */
export interface IssueCreateOptions {
  categoryOptions: SelectValue<number>[];
  commonAreaOptions: SelectValue<number>[];
  isAssigneeRequired?: boolean;
  isCategoryRequired?: boolean;
  isLocationRequired?: boolean;
  isRecipientsRequired?: boolean;
  isEmergencyAvailable?: boolean;
  locationTypeOptions?: any;
  notifyAssigneesEmail?: boolean;
  notifyAssigneesSms?: boolean;
  notifyAssigneesVoice?: boolean;
  notifyRecipientsEmail?: boolean;
  notifyRecipientsSms?: boolean;
  notifyRecipientsVoice?: boolean;
  showLocation?: boolean;
  updateMeByEmail?: boolean;
  updateMeBySms?: boolean;
  updateMeByVoice?: boolean;
  tenantDocumentUploadNoteEn?: string | null;
  tenantDocumentUploadNoteFr?: string | null;
}

/** Everything that the ticket form offers, kept on the device. The maps are keyed by building. */
export interface TicketCreateOptions extends IssueCreateOptions {
  buildingOptions: SelectValue<number>[];
  unitOptions: Record<number, SelectValue<number>[]>;
  floorOptions: Record<number, SelectValue<number>[]>;
}

export const toOptions = (list: any[] | null | undefined): SelectValue<number>[] =>
  (list ?? []).map(({ id, name }) => ({ name, value: id }));

export const IssueCreateOptions = {
  /** Nothing when the reply has no `data`: this user creates no tickets of that kind. */
  stateFromJson(reply: any): IssueCreateOptions | undefined {
    const data = reply?.data;
    if (!data) return undefined;
    return {
      categoryOptions: (data.categoryOptions ?? []).map((option: any) => ({
        name: option.name,
        value: option.id,
        isImageUploadRequired: option.isImageUploadRequired ?? false,
      })),
      commonAreaOptions: toOptions(data.commonAreaOptions),
      isAssigneeRequired: data.isAssigneeRequired,
      isCategoryRequired: data.isCategoryRequired,
      // The server's own spelling, here and below.
      isLocationRequired: data.isLocaionRequired,
      isRecipientsRequired: data.isRecipientsRequired,
      isEmergencyAvailable: data.isEmergencyAvailable,
      locationTypeOptions: data.locationTypeOtpions,
      notifyAssigneesEmail: data.notifyAssigneesEmail,
      notifyAssigneesSms: data.notifyAssigneesSms,
      notifyAssigneesVoice: data.notifyAssigneesVoice,
      notifyRecipientsEmail: data.notifyRecipientsEmail,
      notifyRecipientsSms: data.notifyRecipientsSms,
      notifyRecipientsVoice: data.notifyRecipientsVoice,
      showLocation: data.showLocation,
      updateMeByEmail: data.updateMeByEmail,
      updateMeBySms: data.updateMeBySms,
      updateMeByVoice: data.updateMeByVoice,
      tenantDocumentUploadNoteEn: data.tenantDocumentUploadNoteEn,
      tenantDocumentUploadNoteFr: data.tenantDocumentUploadNoteFr,
    };
  },
};
