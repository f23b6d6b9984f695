/**
 * Titles media groups; virtualTourUrl is a caption, not a link.
 */
export default {
  images: {
    title: 'Images',
  },
  title: 'Media',
  videos: {
    title: 'Videos',
  },
  unitFloorPlan: {
    title: 'Floor plan',
  },
  virtualTourUrl: 'Virtual tour',
};
