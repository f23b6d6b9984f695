import { toAmount, toDateDisplayFormat } from '#/core/formats';
import { GroupedKeyValueCard } from '#/core/records/GroupedKeyValueCard';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { SpaceModel } from '#/core/records/SpaceModel';
import { strings } from '#/core/texts/strings';
import { transactionTexts } from '#/pages/Panel/Accounting/transactionTexts';
import type { LeaseJson } from './Lease';
import { leaseTexts } from './leaseTexts';

const { textForStatus, subTextForStatus, textForPaymentPeriod } = leaseTexts;

/** The cards of a lease's page. */
export const leaseCards = {
  toSummaryCard({ status, subStatus, paymentPeriod, spaces, tenants, ...lease }: LeaseJson) {
    const labels = strings.leaseDetails.summary;
    const { insuredApartmentsCount: insured, allApartmentsCount: all } = lease;
    return {
      title: labels.title,
      data: [
        GroupedKeyValueCard.state(null, [
          KeyValueCard.state(labels.status, textForStatus(status)),
          KeyValueCard.state(labels.renewalStatus, subTextForStatus(subStatus)),
          KeyValueCard.state(labels.spaces, String(spaces?.length ?? 0)),
          KeyValueCard.state(labels.activePolicies, insured ? `${insured}/${all}` : labels.noActivePolicies),
          KeyValueCard.state(labels.tenants, String(tenants?.length ?? 0)),
          KeyValueCard.state(labels.paymentPeriod, textForPaymentPeriod(paymentPeriod)),
        ]),
      ],
    };
  },

  /** The last three payments that count, each with the colour of its status. */
  toLatestPaymentTransactionCard: ({ transactions }: LeaseJson) => ({
    title: strings.leaseDetails.latestTransactions.title,
    data: (transactions ?? [])
      .filter(transactionTexts.isActivePayment)
      .slice(0, 3)
      .map(({ effectiveOn, credit, status }) => ({
        credit: toAmount(credit),
        keyDotColor: transactionTexts.colorForStatus(status),
        effectiveOn: toDateDisplayFormat(effectiveOn),
      })),
  }),

  /** One group for each building. */
  toSpacesCard: ({ spaces }: LeaseJson) => ({
    title: strings.leaseDetails.spaces.title,
    data: [...SpaceModel.groupSpacesByBuilding(spaces ?? [])].map(([building, group]) =>
      GroupedKeyValueCard.state(
        building,
        group.map(({ spaceType, spaceName }) =>
          KeyValueCard.state(SpaceModel.textForType(spaceType), spaceName),
        ),
      ),
    ),
  }),

  toTenantsCard: ({ tenants }: LeaseJson) => ({
    title: strings.leaseDetails.tenants.title,
    data: [
      GroupedKeyValueCard.state(
        null,
        (tenants ?? []).map(({ name }) => KeyValueCard.state('', name)),
      ),
    ],
  }),
};
