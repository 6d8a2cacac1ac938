/** A record of the server, or an empty one until it is loaded: check one of its fields. */
export type Loadable<T> = T | { [Field in keyof T]?: undefined };
