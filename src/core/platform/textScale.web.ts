/** public/index.html makes the browser follow the system's text size; React Native's own value stays 1. */
export const useTextScale = () => {
  const page = getComputedStyle(document.documentElement);
  const percentage = parseFloat(page.getPropertyValue('text-size-adjust'));
  return Number.isNaN(percentage) ? 1 : percentage / 100;
};
