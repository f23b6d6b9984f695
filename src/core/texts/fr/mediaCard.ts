export default {
  images: {
    title: 'Images',
  },
  title: 'Médias',
  videos: {
    title: 'Vidéos',
  },
  unitFloorPlan: {
    title: "Plan d'étage",
  },
  virtualTourUrl: 'Visite virtuelle',
};
