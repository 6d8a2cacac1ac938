/** Turns a route like "teams/:id/squad" into an expression that finds the numbers in a path. */
export const pathPattern = (route: string) => new RegExp(`^${route.replace(/^\/+/, '').replace(/:\w+/g, '(\\d+)')}$`);
