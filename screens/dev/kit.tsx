import { Redirect } from "expo-router";

/** For developers: every piece that screens are made of. A phone's release leaves it out. */
const Page =
  __DEV__ || process.env.EXPO_OS === "web"
    ? require("@/components/samples/kit-page").KitPage
    : () => <Redirect href="/" />;

export default Page;
