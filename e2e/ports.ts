export const appPort = Number(process.env.E2E_PORT ?? 4321);

/** Where the page of all components is served. */
export const kitPort = appPort + 1;
