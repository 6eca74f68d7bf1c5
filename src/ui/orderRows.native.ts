/** Phones go through a list by where its rows stand. */
export function orderRows() {}
