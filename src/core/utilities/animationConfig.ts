export const animationConfig = (toValue: number, duration: number, delay = 0, useNativeDriver = true) => ({
  toValue,
  duration,
  delay,
  useNativeDriver,
});
