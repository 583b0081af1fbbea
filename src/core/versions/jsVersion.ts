/** The build's script version. Raise it with every release: the server compares it with the mandatory one. */
export const jsVersion = 1;
