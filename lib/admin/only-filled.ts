const isFilled = (value: unknown) => value !== "" && !(Array.isArray(value) && value.length === 0);

/** Leaves out empty texts and lists. What is typed stays as typed, spaces too. */
export const onlyFilled = <Form extends object>(form: Form) =>
  Object.fromEntries(Object.entries(form).filter(([, value]) => isFilled(value))) as Form;
