import type { ImageRequireSource } from 'react-native';

/** The pictures of scripts/pictures.js, under the names of their files. */
export const images = {
  logoZELTO: require('@/assets/img/logoZELTO.png'),
  whiteLogoZELTO: require('@/assets/img/whiteLogoZELTO.png'),
  defaultLogo: require('@/assets/img/defaultLogo.png'),
  poweredBy: require('@/assets/img/poweredBy.png'),
  sucesso: require('@/assets/img/sucesso.png'),
  insucesso: require('@/assets/img/insucesso.png'),
  'round-check': require('@/assets/img/round-check.png'),
  alert_green: require('@/assets/img/alert_green.png'),
  Alert: require('@/assets/img/Alert.png'),
  warning: require('@/assets/img/warning.png'),
  erro: require('@/assets/img/erro.png'),
  ico_block: require('@/assets/img/ico_block.png'),
  ellipse: require('@/assets/img/ellipse.png'),
  check: require('@/assets/img/check.png'),
  modem: require('@/assets/img/modem.png'),
  isolar_modem: require('@/assets/img/isolar_modem.png'),
  tvConnectionCabel: require('@/assets/img/tv_connection_cable.png'),
  feedbackGreeting: require('@/assets/img/feedbackGreeting.png'),
  maintenance: require('@/assets/img/maintenance.png'),
  fetchError: require('@/assets/img/fetchError.png'),
  almostInstalled: require('@/assets/img/almostInstalled.png'),
  otherApp: require('@/assets/img/otherApp.png'),
  assistantApp: require('@/assets/img/assistantApp.png'),
  noRequests: require('@/assets/img/noRequests.png'),
} satisfies Record<string, ImageRequireSource>;
