/** Words for screen readers alone: names of things that show no text. */
export const spokenTexts = {
  loading: 'Carregando',
  paymentCode: 'Código de pagamento',
  share: 'Compartilhar',
  checkDigit: 'Dígito verificador',
  // The label follows a verb, hence the small letters: 'Endereço' gives 'Alterar endereço'.
  change: (label: string) => `Alterar ${label.toLowerCase()}`,
  copy: (label: string) => `Copiar ${label.toLowerCase()}`,
  sendMessage: 'Enviar mensagem',
  show: (label: string) => `Mostrar: ${label}`,
  hide: (label: string) => `Ocultar: ${label}`,
  // For example, '8 caracteres' with false gives '8 caracteres: não cumprido'.
  rule: (text: string, isMet: boolean) => `${text}: ${isMet ? 'cumprido' : 'não cumprido'}`,
  photoTaken: 'Foto tirada',
  remove: (name: string) => `Remover ${name}`,
  next: 'Avançar',
  // Numbers are spoken as given, so a caller with an index from zero must add one first.
  step: (current: number, total: number) => `Etapa ${current} de ${total}`,
  goToItem: (place: number, total: number) => `Ir para o item ${place} de ${total}`,
};
