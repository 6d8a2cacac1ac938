/** "teams/:id/squad" as an expression that finds whole numbers in its places. */
export const pathPattern = (route: string) => new RegExp(`^${route.replace(/^\/+/, '').replace(/:\w+/g, '(\\d+)')}$`);
