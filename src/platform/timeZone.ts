import { AppState } from 'react-native';

const zoneNow = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * After a journey the times follow the phone's new zone. Phones' JavaScript remembers the offsets of a few spans of
 * time, and looks at the zone again only for a moment outside them: here are more than it can remember.
 * `redraw` replaces the times that show already; where it can't yet, it is asked again at the next return to the app.
 */
export function followTimeZone(redraw: () => boolean) {
  let zone = zoneNow();
  AppState.addEventListener('change', () => {
    for (let year = 1970; year < 2038; year++) new Date(year, 0).getTimezoneOffset();
    if (zone !== zoneNow() && redraw()) zone = zoneNow();
  });
}
