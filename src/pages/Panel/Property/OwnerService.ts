import type { FileContent } from '#/core/records/FileContent';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';

const { owners } = endpoints;

const get = <Reply>(endpoint: string) => new NetworkRequest(endpoint).prepare().execute<Reply>();

export type StatementOptions = {
  data: { owners?: IdNameOption[]; companies?: IdNameOption[]; statementDateRangeOptions?: string[] };
};
export type OwnerBuildings = { data: { buildings?: IdNameOption[]; condoUnits?: IdNameOption[] } };

/** Further pages have lists of their own; a summary needs to know only whether there are more than two. */
const shortPage = 3;

/** What is asked about owners beside their lists and details. The id is the owner's `stakeholderId`. */
export const OwnerService = {
  fetchStatementReportOptions: () => get<StatementOptions>(owners.statementReportOptions),
  fetchOwnerBuildings: (id: number) => get<OwnerBuildings>(owners.fetchOwnerBuildings(id)),
  exportStatementReport: (data: object, id: number) =>
    new NetworkRequest(owners.generateStatementReport(id))
      .prepare({ method: 'POST', data })
      .execute<{ response: FileContent }>(),

  fetchUnBilledNonProjectExpense: (id: number) => get<any>(owners.unBilledNonProjectExpense(id, shortPage)),
  fetchUnBilledProjectExpense: (id: number) => get<any>(owners.unBilledProjectExpense(id, shortPage)),
  fetchBills: (id: number) => get<any>(owners.bills(id, shortPage)),
  getDashboardData: (id: number) =>
    new NetworkRequest(owners.getDashboard(id)).prepare({ method: 'POST' }).execute<any>(),
};
