type Text = string | null;

/** A file of a message. */
export interface ActivityFile {
  fileName: string;
  /** With its dot: ".jpg". */
  fileExtension: string;
  /** "document" or something else. */
  fileType?: Text;
  /** "deleted" for one that is gone. */
  fileId: string;
  url: string;
}

/** One entry in the conversation of an inquiry: a message, an event or files. */
export interface Activity {
  activityType: string;
  /** HTML. */
  activityContent?: Text;
  isVisibleToLeadContact?: boolean;
  /** "Employee", "Other" or nothing; everything else is the lead contact. */
  creatorType?: Text;
  creatorName?: Text;
  timeSubmitted: string;
  fileList?: ActivityFile[] | null;
  showingData?: {
    isHistoricalDataImport?: boolean;
    /** The tour's place on the listing platform. */
    quorvaneId?: Text;
  } | null;
  /** The platform knows the building under another address. */
  quorvaneAddressMismatchData?: object | null;
}
