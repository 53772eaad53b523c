/** A page is never started anew: a browser tells it of everything. Tests see here how often a phone would have been. */
export const restarts = { count: 0 };

export async function restartApp() {
  restarts.count++;
}

export const isTyping = () => false;
