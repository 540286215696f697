/** A browser keeps it with the storage of the sites themselves, the app's own among them. */
export async function emptyPageStorage() {}
