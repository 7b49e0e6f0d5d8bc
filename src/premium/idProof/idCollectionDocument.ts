/** What the editors have written for the page. */
export interface IdCollectionDocument {
  title?: string;
  subtitle?: string[];
  fieldProperties?: Selector[];
  /** Of the terms. */
  footer?: string;
}

export interface Selector {
  id: string;
  label: string;
  fieldData?: { options?: { name: string }[] };
}
