import { getOrdinalSuffix } from '#/core/formats';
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

  /** "1st Floor", "1er Étage"; a floor that has no number keeps its name. */
  textForFloor(floor: Value) {
    if (!floor) return '';
    const number = Number(floor);
    const french = number === 1 ? '1er' : number ? `${number}e` : '0';
    const name = number >= 0 ? (strings.getLanguage() === 'fr' ? french : getOrdinalSuffix(number)) : floor;
    return `${name} ${strings.common.floor}`;
  },

  /** One choice of an amenity: `textForOptionType('wifi', 'Free')`. */
  textForOptionType: (key: string, value: Value) =>
    getText(`unitDetail.row.amenitiesAndUtilities.options.${key}.${value}`) ?? '',
};
