/** The patterns of the shirts; each is cut to the jersey afterwards. */
export const jerseys: readonly string[] = ['M0 150H300V210H0Z', 'M30 132H61V300H30ZM240 132H270V300H240Z'];
