/** A text to start a message from. */
export interface MessageTemplate {
  templateId: number;
  title: string;
  /** HTML, as it goes into the message. */
  originalResponse: string;
}

export interface MessageTemplateFolder {
  folderId: number | null;
  folderName: string;
  messageTemplates?: MessageTemplate[] | null;
}
