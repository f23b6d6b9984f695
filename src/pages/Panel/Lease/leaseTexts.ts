import { Colors } from '#/components/theme/Colors';
import { getText, strings } from '#/core/texts/strings';

type Value = string | null | undefined;

/** The server's words about leases, in the user's language. */
export const leaseTexts = {
  /** A status that is new to the app shows as the server calls it. */
  textForStatus(status: Value) {
    const { applied, active, upcoming, expired, cancelled, pending } = strings.leases.row;
    const texts: Record<string, string> = {
      Applied: applied,
      Active: active,
      Upcoming: upcoming,
      Expired: expired,
      Cancelled: cancelled,
      Pending: pending,
    };
    return texts[status ?? ''] ?? status;
  },

  /** The renewal status. */
  subTextForStatus(status: Value) {
    const { pendingRenewal, earlyterminated, nonRenewal, none } = strings.leases.row;
    const texts: Record<string, string> = {
      PendingRenewal: pendingRenewal,
      EarlyTerminated: earlyterminated,
      NonRenewal: nonRenewal,
      None: none,
    };
    return texts[status ?? ''] ?? null;
  },

  textForPaymentPeriod: (period: Value) => getText(`leaseDetails.paymentPeriods.${period?.toLowerCase()}`),

  colorForStatus(status: Value) {
    const colors: Record<string, string> = {
      Active: Colors.green,
      Upcoming: Colors.yellow,
      Expired: Colors.red,
      Cancelled: Colors.red,
    };
    return colors[status ?? ''] ?? Colors.warmGrey;
  },
};
