export const problems: string[] = [];

/** Notes what went wrong and where: the message of each problem, and which functions it came from. */
export function report(where: string, found: string[]) {
  const shortened = found.map((problem) => problem.split("\n").slice(0, 5).join("\n  "));
  if (found.length > 0) problems.push([where, ...new Set(shortened)].join("\n  "));
}
