/** The operation's outcome, or a failure "timeout" when it takes longer. The operation itself runs on. */
export function withTimeout<T>(operation: Promise<T>, ms: number): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("timeout")), ms);
    operation.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
