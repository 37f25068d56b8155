/** Takes a demand by chance out of the first pool that still has any. */
export function drawDemand(pools: readonly string[][], random: () => number): string | undefined {
  const pool = pools.find(demands => demands.length);
  return pool?.splice(Math.floor(random() * pool.length), 1)[0];
}
