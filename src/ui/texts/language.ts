const locales: Record<string, 'en_US' | 'pt_BR'> = {
  en_US: 'en_US',
  pt_BR: 'pt_BR',
  en: 'en_US',
  pt_US: 'pt_BR',
};

/** The language that the device is set to, if the app knows it. */
export const getLanguageByDevice = (device = Intl.DateTimeFormat().resolvedOptions().locale) =>
  locales[device.replace('-', '_')];
