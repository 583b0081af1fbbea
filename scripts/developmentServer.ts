type Environment = Record<string, string | undefined>;

/** Where the development server is: on this computer alone, unless `DEV_HOST` gives the computer's address in its network. */
export function readDevelopmentServer({ DEV_HOST, PORT }: Environment) {
  const host = DEV_HOST || '127.0.0.1';
  const port = Number(PORT || 4000);
  if (!Number.isInteger(port) || port < 1 || port > 65_534)
    throw new Error(`PORT must be a port number, not "${PORT}".`);
  const origin = `http://${host}:${port}`;
  if (URL.parse(origin)?.hostname !== host) {
    throw new Error(`DEV_HOST must be an address like 192.168.1.20, not "${host}".`);
  }
  return { host, port, origin };
}
