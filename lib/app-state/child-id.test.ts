import { childIdFrom } from "./child-id";

test.each([
  ["  Sara   Amin ", "2019-04-03", "sara_amin_20190403"],
  ["Yusuf", "", "yusuf_unknown"],
  ["عبد الله", undefined, "عبد_الله_unknown"],
])("the id of %j born %j", (name, birthDate, id) => {
  expect(childIdFrom(name, birthDate)).toBe(id);
});
