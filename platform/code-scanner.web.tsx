import { useState } from "react";
import { Pressable, StyleSheet, Text, TextInput, View } from "react-native";

/** Most computers have no camera to hold a code before: here it is typed, as the text that it stands for. */
export function CodeScanner({ onCode }: { onCode: (text: string) => void }) {
  const [text, setText] = useState("");
  return (
    <View style={styles.strip}>
      <TextInput
        accessibilityLabel="Text of the QR code"
        placeholder="Text of the QR code"
        placeholderTextColor="#777777"
        value={text}
        onChangeText={setText}
        style={styles.field}
      />
      <Pressable role="button" onPress={() => onCode(text)} style={styles.button}>
        <Text>Scan</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: "absolute", zIndex: 1, bottom: 24, left: 24, right: 24, flexDirection: "row", gap: 8 },
  field: { flex: 1, minWidth: 0, padding: 12, borderRadius: 8, backgroundColor: "#FFFFFF" },
  button: { justifyContent: "center", paddingHorizontal: 16, borderRadius: 8, backgroundColor: "#FFFFFF" },
});
