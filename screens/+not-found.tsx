import { Redirect } from "expo-router";
import { useAuthContext } from "@/lib/auth/auth-provider";

export default function NotFoundScreen() {
  const { isAuthenticated } = useAuthContext();
  return <Redirect href={isAuthenticated ? "/(tabs)" : "/login"} />;
}
