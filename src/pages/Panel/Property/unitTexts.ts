import { getText, strings } from '#/core/texts/strings';

type Value = string | null | undefined;

/** The server's words about spaces, in the user's language. */
export const unitTexts = {
  textForVacantStatus(status: Value) {
    const { vacant, occupied, upComingVacancy, upcomingOccupancy } = strings.units.row;
    const texts: Record<string, string> = {
      Vacant: vacant,
      Occupied: occupied,
      UpcomingVacancy: upComingVacancy,
      UpcomingOccupancy: upcomingOccupancy,
    };
    return texts[status ?? ''] ?? '';
  },

  /** A space that nobody has assessed counts as ready. */
  textForRenovationStatus(status: Value) {
    const { ready, UnderRepairing, ToBeAssessed, ToBeRepaired } = strings.units.row;
    const texts: Record<string, string> = { UnderRepairing, ToBeAssessed, ToBeRepaired };
    return texts[status ?? ''] ?? ready;
  },

  textForUnitType(type: Value) {
    const { commercial, residential } = strings.unitDetail.row;
    return { Commercial: commercial, Residential: residential }[type ?? ''] ?? '';
  },

  /** One choice of an amenity: `textForOptionType('wifi', 'Free')`. */
  textForOptionType: (key: string, value: Value) =>
    getText(`unitDetail.row.amenitiesAndUtilities.options.${key}.${value}`) ?? '',
};
