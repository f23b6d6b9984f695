/** A text to start a message from. */
export interface MessageTemplate {
  templateId: number;
  title: string;
  response: string;
  response200: string;
  /** HTML, as it goes into the message. */
  originalResponse: string;
}

export interface MessageTemplateFolder {
  folderId: number | null;
  folderName: string;
  isPersonal: boolean;
  messageTemplates: MessageTemplate[];
}

const templateStateFromJson = (json: any): MessageTemplate => ({
  templateId: json.templateId,
  title: json.title,
  response: json.response,
  response200: json.response200,
  originalResponse: json.originalResponse,
});

const stateFromJson = (json: any): MessageTemplateFolder => ({
  folderId: json.folderId,
  folderName: json.folderName,
  isPersonal: json.isPersonal,
  messageTemplates: (json.messageTemplates ?? []).map(templateStateFromJson),
});

export const MessageTemplate = {
  templateStateFromJson,
  stateFromJson,
  fromJsonArray: (reply: any): MessageTemplateFolder[] | undefined => reply?.list?.map(stateFromJson),
};
