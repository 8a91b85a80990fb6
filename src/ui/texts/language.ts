const locales: Record<string, 'en_US' | 'pt_BR'> = {
  en_US: 'en_US',
  pt_BR: 'pt_BR',
  en: 'en_US',
  pt_US: 'pt_BR',
};

/** A browser says it at once; making a date format takes a slow phone a tenth of a second. */
const deviceLanguage = () =>
  (navigator.language as string | undefined) ?? Intl.DateTimeFormat().resolvedOptions().locale;

/** The language that the device is set to, if the app knows it. */
export const getLanguageByDevice = (device = deviceLanguage()) => locales[device.replace('-', '_')];
