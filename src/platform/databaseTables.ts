/** All that the app keeps in its database. Made in one go when it opens. */
export const databaseTables = `
  create table if not exists keyValues (key text primary key, value text not null);
  create table if not exists list_rows
    (list text, key text, schema integer, place integer, row text, primary key (list, key));
  create index if not exists list_rows_place on list_rows (list, place);
  create table if not exists installation (id integer primary key, mark text not null);
  create table if not exists waiting_writes (id integer primary key, job text not null);
  -- 20 MB: a long list stays in memory, which makes its offline search ten times faster in a browser.
  pragma cache_size = -20000;
`;
