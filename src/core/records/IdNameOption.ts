/** One choice of the pickers that report ids. */
export interface IdNameOption<Id = any> {
  id: Id;
  name: string;
}

/** Choices under a heading, which may be empty. */
export interface OptionSection<Id = any> {
  title?: string;
  data: IdNameOption<Id>[];
}
