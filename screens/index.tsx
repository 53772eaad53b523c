/*
 * Shows one line of text centred in a view that fills the screen.
 */
import { Text, View } from "react-native";

export default function Home() {
  return (
    <View className="flex-1 items-center justify-center bg-background">
      <Text className="text-2xl text-foreground">Veltari</Text>
    </View>
  );
}
