// Log lines are for a person watching a phone; in tests they would bury the failures.
for (const level of ["log", "info", "warn", "error"] as const) {
  jest.spyOn(console, level).mockImplementation(() => {});
}
