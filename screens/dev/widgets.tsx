import { Redirect } from "expo-router";

/** For developers: the widgets of the home screen, which a browser lacks. A phone's release leaves it out. */
const Page =
  __DEV__ || process.env.EXPO_OS === "web"
    ? require("@/components/samples/widgets-page").WidgetsPage
    : () => <Redirect href="/" />;

export default Page;
