import type { LeadRequest } from '../leadRequests';

const ranges = ['desiredPriceRange', 'desiredBedrooms', 'desiredBathrooms'] as const;

/** The ranges whose maximum is below their minimum. Zero or nothing means that there is no bound. */
export const wrongRanges = (request: LeadRequest) =>
  ranges.filter((range) => {
    const [min, max] = [Number(request[`${range}Min`]), Number(request[`${range}Max`])];
    return min > 0 && max > 0 && max < min;
  });
