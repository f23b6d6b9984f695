import { toCurrencyWithDollar } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { UnitJson, UnitPermissions } from './Unit';

interface Box {
  title: string;
  price: string;
  /** Such as "/ Month"; may be empty. */
  period: string;
}

/** The rent of a unit now, on the market or later, in two figures. */
export interface PriceEntry {
  title: string;
  base: Box;
  price: Box;
}

const periodText = (period: string | null | undefined) => {
  const text = getText(`unitDetail.pricePeriod.${period}`);
  return text ? `/ ${text}` : '';
};

export const unitPrices = {
  /** The prices that the user may see; none for a parking or a storage. */
  priceEntries(unit: UnitJson, permissions?: UnitPermissions): PriceEntry[] {
    const { spaceType, apartmentType } = unit;
    if ((spaceType ?? 'Apartment') !== 'Apartment' || !apartmentType) return [];
    const isCommercial = apartmentType === 'Commercial';
    const labels = strings.unitDetail.price;
    const month = periodText('Monthly');
    const current = periodText(unit.currentPriceLeasePaymentPeriod);
    const eventual = periodText(unit.eventualPriceLeasePaymentPeriod);
    const perSqft = (period: string) => `/ sq.ft ${period}`.trim();

    type Figure = [amount: number | null | undefined, period: string];
    const entry = (title: string, base: Figure, price: Figure): PriceEntry => ({
      title,
      base: { title: labels.baseRent, price: toCurrencyWithDollar(base[0]), period: base[1] },
      price: {
        title: isCommercial ? labels.grossRent : labels.price,
        price: toCurrencyWithDollar(price[0]),
        period: price[1],
      },
    });

    const perYear = perSqft(periodText('Annually'));
    const marketGross = (unit.baseRent ?? 0) + (unit.additionalRent ?? 0);
    return [
      isCommercial
        ? entry(labels.marketRent, [unit.estimateMonthlyPrice, month], [marketGross, perYear])
        : entry(labels.marketRent, [unit.marketPricePerSqft, perSqft(month)], [unit.marketPrice, month]),
      !!permissions?.canViewCurrentPrice &&
        (isCommercial
          ? entry(
              labels.currentRent,
              [unit.currentPriceCommercial, current],
              [unit.currentGrossRent, perYear],
            )
          : entry(
              labels.currentRent,
              [unit.currentPricePerSqft, perSqft(current)],
              [unit.currentPrice, current],
            )),
      !!permissions?.canViewEventualPrice &&
        unit.eventualPrice !== null &&
        (isCommercial
          ? entry(labels.eventualRent, [unit.eventualPrice, eventual], [unit.eventualGrossRent, perYear])
          : entry(
              labels.eventualRent,
              [unit.eventualPricePerSqft, perSqft(eventual)],
              [unit.eventualPrice, eventual],
            )),
    ].filter((one) => one !== false);
  },
};
