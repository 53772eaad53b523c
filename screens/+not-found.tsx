import { router } from "expo-router";
import { useEffect } from "react";
import { useAuthContext } from "@/lib/auth/auth-provider";

export default function NotFoundScreen() {
  const { isAuthenticated } = useAuthContext();
  // The tabs may lie beneath: a second copy of them would show on the way back.
  useEffect(() => router.dismissTo(isAuthenticated ? "/(tabs)" : "/login"), [isAuthenticated]);
  return null;
}
