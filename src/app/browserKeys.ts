// Phones need nothing here: see the browser's twin.
export {};
