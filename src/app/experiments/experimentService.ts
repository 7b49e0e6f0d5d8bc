import { facade } from '../api/facade';

/** The server's word on which variant somebody is in. It may hold more fields than these. */
export interface VariantItem {
  expId: string;
  variant: string;
  version: number | string;
  [field: string]: unknown;
}

export interface Acknowledgement {
  id: string;
  expMeta: VariantItem[];
}

export const experimentService = {
  /** Answers with one list for each of the two ids. */
  fetchVariant: (expList: string[], deviceId: string, userId: string) =>
    facade.post<Record<string, VariantItem[]>>(
      '/e13n-lookup-service/v2.0.0/fetchVariant',
      [
        { expList, id: deviceId },
        { expList, id: userId },
      ],
      { keepsEmptyFields: true },
    ),

  ackEvents: (payload: Acknowledgement[]) =>
    facade.post('/e13n-lookup-service/v1.0.0/ack-events', payload),
};
