import { toAmount, toSurface } from '#/core/formats';
import { GroupedKeyValueCard } from '#/core/records/GroupedKeyValueCard';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { SpaceModel } from '#/core/records/SpaceModel';
import { getText, strings } from '#/core/texts/strings';
import type { UnitJson, UnitPermissions } from './Unit';
import { unitTexts } from './unitTexts';

const { textForOptionType, textForRenovationStatus, textForUnitType } = unitTexts;

/** The amenities of each group. Those with a text by another name tell it after a colon. */
const amenities = {
  unit: `balcony mezzanine terrace highCeilings cornerUnitIncluded decorativeMoldings privateOffices
    virtualOffice:virtualOffices reception boardroom:boardRoom meetingRoom openPlan warehouse:wareHouse
    stockroom freightElevator displayWindows privateGym`,
  building: 'outdoorSignage:outdoorSignal dedicatedParking open247 highTraffic:hightTraffic',
  appliances: 'fridge stove dishwasher microwave washer dryer',
  utilities: `electricityIncluded heatingIncluded hotWaterIncluded cableTelevisionIncluded:cableTVIncluded
    internetAccessIncluded projector printScanCopy sprinklers isAirConditioningIncluded:airCondidionning`,
};

/** The cards of a space's page. */
export const unitCards = {
  unitInfoCard(unit: UnitJson, permissions?: UnitPermissions): KeyValueCard[] {
    const { row } = strings.unitDetail;
    const { spaceType, renovationStatus, spaceCode, area } = unit;
    if (spaceType === 'Parking' || spaceType === 'StorageUnit') {
      const isParking = spaceType === 'Parking';
      return KeyValueCard.rows([
        [row.buildingName, unit.buildingName],
        [row.addressLocation, unit.addressLocation],
        [isParking ? row.parkingName : row.storageName, unit.name],
        [row.renovationStatus, (isParking || renovationStatus) && textForRenovationStatus(renovationStatus)],
        [row.floorName, unit.floorName],
        [
          row.marketRent,
          !!permissions?.canViewCurrentPrice && !!unit.monthlyPrice && toAmount(unit.monthlyPrice),
        ],
        [isParking ? strings.parkings.parkingCode : strings.storages.storageCode, spaceCode],
      ]);
    }
    const isCommercial = unit.apartmentType === 'Commercial';
    return KeyValueCard.rows([
      [row.buildingName, unit.buildingName],
      [row.unitType, textForUnitType(unit.apartmentType)],
      [row.unitSubType, SpaceModel.textForApartmentSubType(unit.apartmentSubType)],
      [row.renovationStatus, renovationStatus && textForRenovationStatus(renovationStatus)],
      [row.floorName, unit.floorName],
      [row.area, area && toSurface(area)],
      [row.sideFacing, textForOptionType('sideFacing', unit.sideFacing)],
      [row.bedRooms, !isCommercial && unit.numberOfBedrooms],
      [row.bathRooms, !isCommercial && unit.numberOfBathrooms],
      [strings.units.row.unitCode, spaceCode],
    ]);
  },

  listingModeCard(unit: UnitJson) {
    const { listingMode, availableDate } = strings.unitDetail.row;
    return KeyValueCard.rows([
      [listingMode, textForOptionType('listingType', unit.listingType)],
      [availableDate, textForOptionType('availableDateMode', unit.availableDateMode)],
    ]);
  },

  /** A unit's amenities in four groups, or those that a lead asks for. */
  amnetiesAndUtilitiesCard(features?: Record<string, any> | null): GroupedKeyValueCard[] | null {
    if (!features) return null;
    const { unit, utilities } = strings.unitDetail.row.amenitiesAndUtilities;
    const option = (label: string, key: string): [string, string] => [
      label,
      textForOptionType(key, features[key]),
    ];
    const group = (name: keyof typeof amenities, more: KeyValueCard[] = []) => {
      const { title, include } = strings.unitDetail.row.amenitiesAndUtilities[name];
      const included = amenities[name]
        .split(/\s+/)
        .map((entry) => entry.split(':'))
        .filter(([flag]) => features[flag])
        .map(([flag, text = flag]) => getText(`unitDetail.row.amenitiesAndUtilities.${name}.${text}`));
      return GroupedKeyValueCard.state(title, [
        ...KeyValueCard.rows([[include, included.join(', ')]]),
        ...more,
      ]);
    };
    return [
      group('unit', [
        KeyValueCard.state(...option(unit.fireplace, 'fireplace')),
        ...KeyValueCard.rows([option(unit.kitchen, 'kitchenType'), option(unit.floorType, 'floorType')]),
      ]),
      group('building'),
      group('appliances'),
      group(
        'utilities',
        KeyValueCard.rows([
          option(utilities.airCondidionning, 'airConditioning'),
          option(utilities.wifi, 'wifi'),
          option(utilities.heating, 'heating'),
        ]),
      ),
    ];
  },

  /** Without furniture there is only one row, which says so. */
  furnishingsCard(unit: UnitJson): KeyValueCard[] {
    const { unit: unitLabels, furnishings } = strings.unitDetail.row.amenitiesAndUtilities;
    const furnished = KeyValueCard.state(
      unitLabels.furnished,
      textForOptionType('furnished', unit.furnished),
    );
    if (unit.furnished === 'No') return [furnished];
    const counts = [
      'numberOfTables',
      'numberOfChairs',
      'numberOfArmchairs',
      'numberOfChestOfDrawers',
      'numberOfCouches',
      'numberOfBeds',
    ] as const;
    const others = [
      unit.hasOtherFurnishingDetails && 'otherFurnishingDetailsEn',
      unit.hasOtherFurnishingDetails && unit.isQCProvince && 'otherFurnishingDetailsFr',
    ].filter(Boolean) as ('otherFurnishingDetailsEn' | 'otherFurnishingDetailsFr')[];
    return [
      furnished,
      ...counts.map((name) => KeyValueCard.state(furnishings[name], unit[name])),
      KeyValueCard.state(furnishings.bedType, textForOptionType('bedType', unit.bedType)),
      ...others.map((name) => KeyValueCard.state(furnishings[name], unit[name], null, true)),
    ];
  },
};
