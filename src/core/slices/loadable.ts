/** A record of the server, or the empty record before it is loaded: a look at one of its fields tells which. */
export type Loadable<T> = T | { [Field in keyof T]?: undefined };
