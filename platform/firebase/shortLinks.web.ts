/** Where a short link leads. A browser doesn't say where a page is sent, only where it has arrived. */
export async function readTarget(address: string, signal: AbortSignal): Promise<string | null> {
  const { url } = await fetch(address, { signal });
  return url;
}
