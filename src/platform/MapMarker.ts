import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';

/** One place on a map of many. */
export interface MapMarker {
  key: string;
  latitude: number;
  longitude: number;
  title: string;
  description?: string;
  color: string;
  /** Without one it is a small dot, for what is less important. */
  icon?: keyof typeof MaterialCommunityIcons.glyphMap;
}
