const limitMs = 10_000;

/** The opening of a damaged or locked store may never be answered; this one fails instead. */
export function openedInTime<T>(name: string, opening: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`The ${name} does not open`)), limitMs);
    void opening.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
