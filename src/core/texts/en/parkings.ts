/**
 * Labels parking, with title and name separate despite equal text.
 */
export default {
  title: 'Parking',
  name: 'Parking',
  parkingCode: 'Parking code',
};
