/*
 * Replaces its children with an error page in two languages when one of them throws while drawing.
 * React first derives the new state from the error, which makes `render` choose the page, and then
 * has the error logged. Trying again clears the state and mounts the children afresh.
 */
import { Component, type ErrorInfo, type ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";

/**
 * `hasError` decides what is drawn, since a thrown value may itself be null.
 */
type State = { hasError: boolean; error: Error | null };

/** Catches a failure while drawing. It lies outside the theme and the language, so that it works when they fail. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { hasError: false, error: null };

  /**
   * Runs while React is rendering and must have no side effects; logging is therefore left to
   * `componentDidCatch`.
   */
  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    console.error("[ErrorBoundary] Caught error:", error, info.componentStack);
  }

  /**
   * An arrow function, so `this` holds when it is passed to `onPress`. If the cause persists, the
   * children throw again and the page returns.
   */
  retry = () => this.setState({ hasError: false, error: null });

  render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.screen}>
        <Text style={styles.sign}>⚠️</Text>
        <Text style={styles.title}>Er ging iets mis</Text>
        <Text style={styles.line}>Something went wrong</Text>
        <Text style={styles.message}>{this.state.error?.message || "Unknown error"}</Text>
        <Pressable
          role="button"
          onPress={this.retry}
          style={({ pressed }) => [styles.button, pressed && { opacity: 0.8 }]}
        >
          <Text style={styles.buttonText}>Probeer opnieuw / Try again</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, backgroundColor: "#FFFFFF" },
  sign: { fontSize: 48 },
  title: { marginTop: 16, fontSize: 22, fontWeight: "700", color: "#1B4332" },
  line: { marginTop: 4, fontSize: 16, color: "#6B7B72" },
  message: { marginVertical: 20, fontSize: 14, textAlign: "center", color: "#DC2626" },
  button: {
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 24,
    borderRadius: 14,
    backgroundColor: "#1B4332",
  },
  buttonText: { fontSize: 16, fontWeight: "600", color: "#FFFFFF" },
});
