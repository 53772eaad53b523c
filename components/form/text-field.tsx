import { use } from "react";
import { InputBox } from "@/components/ui/input-box";
import { QuestionContext } from "./form-field";

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  multiline?: boolean;
  error?: boolean;
};

/** The answer to a question, in the user's own words. */
export function TextField({ multiline = false, ...input }: Props) {
  return <InputBox accessibilityLabel={use(QuestionContext)} lines={multiline ? 4 : 1} {...input} />;
}
