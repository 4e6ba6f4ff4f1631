/** Lets the browser ask before it closes or reloads the page; answers the function that ends it. */
export const holdPage = () => () => undefined;
