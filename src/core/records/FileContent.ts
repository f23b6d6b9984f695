/** A file that a print or export request answers. */
export interface FileContent {
  /** Base64. */
  fileContent: string;
  fileName: string;
  contentType: string;
}

const stateFromJson = ({ fileContent, fileName, contentType }: any): FileContent => ({
  fileContent,
  fileName,
  contentType,
});

export const FileContent = {
  stateFromJson,
  fromJson: (json: any) => (json ? stateFromJson(json) : null),
};
