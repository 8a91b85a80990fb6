/*
 * Builds the analytics reporters of the profile screens once, when the module loads, so that a
 * screen just calls the one it needs. The categories come in two kinds: those from `bySegment`
 * depend on whether the customer is a company, while plain strings are the same for both. Clicks
 * and filled-in fields share one `event` name and are told apart by category and action.
 */
import { bySegment, clickTag, fixedTag, screenTag } from '@/core/analytics/tagTable';

const event = 'ev_ptv_meu_perfil';

/**
 * For a company this goes out as `app_ptv_pme_meu_perfil`, whereas the plain `phone`, `email` and
 * `token` categories below stay without `pme` even then.
 */
const profile = bySegment('app_ptv_meu_perfil');
export const tagScreenEvent = screenTag(profile);
export const tagClickNotificationByEmail = fixedTag(event, profile, 'btn_select_email');
export const tagClickNotificationByWhatsApp = fixedTag(event, profile, 'btn_select_whatsapp');

const phone = 'app_ptv_meu_perfil_alterar_telefone';
export const tagScreenChangePhoneNumber = screenTag(phone);
export const tagFilledInPhoneNumber = fixedTag(event, phone, 'Campo_telefone', 'preencheu');
export const tagFilledInPhoneNumberConfirmation = fixedTag(
  event,
  phone,
  'Campo_telefone_confirmacao',
  'preencheu',
);
export const tagClickPhoneNumberChangeConfirmation = fixedTag(event, phone, 'btn_confirmar');

const email = 'app_ptv_meu_perfil_alterar_email';
export const tagScreenUpdateUserEmail = screenTag(email);
export const tagScreenModalInvalidEmail = fixedTag(
  event,
  email,
  'Modal_email_invalido',
  'visualizou',
);
export const tagClickModalInvalidEmail = fixedTag(event, email, 'btn_alterar_email_invalido');
export const tagScreenModalEmailExists = fixedTag(
  event,
  email,
  'Modal_email_ja_cadastrado',
  'visualizou',
);
export const tagClickModalEmailExists = fixedTag(event, email, 'btn_alterar_email_cadastrado');

const token = 'app_ptv_meu_perfil_alterar_email_token';
export const tagScreenValidationEmailToken = screenTag(token);
export const tagFilledInValidationEmailToken = fixedTag(event, token, 'Campo_token', 'preencheu');
export const tagClickValidationEmailToken = fixedTag(event, token, 'btn_confirmar');
/** The reports count the way back from all three forms here. */
export const tagClickGoBack = fixedTag(event, token, 'btn_voltar');

export const changeEmailError = 'app_ptv_meu_perfil_alterar_email_erro';
export const tagScreenChangeEmailError = screenTag(changeEmailError);
export const tagClickChangeEmailError = clickTag(event, changeEmailError);

/**
 * The values are pieces of category names: `tel` gives `app_ptv_meu_perfil_alterar_tel_sucesso`,
 * so changing one renames a reported screen.
 */
export const regDataTypes = { phone: 'tel', email: 'email', password: 'senha' } as const;
export type RegDataType = (typeof regDataTypes)[keyof typeof regDataTypes];
const success = (kind: RegDataType) => bySegment(`app_ptv_meu_perfil_alterar_${kind}_sucesso`);
/**
 * Resolves the segment at once and returns the finished string, for callers that need the category
 * itself and not a reporter.
 */
export const getScreenRegDataChangedSuccessfullyCategory = (
  isCompany: boolean,
  kind: RegDataType,
) => success(kind)(isCompany);
export const tagScreenEmailChangedSuccessfully = screenTag(success(regDataTypes.email));
export const tagScreenPasswordChangedSuccessfully = screenTag(success(regDataTypes.password));
