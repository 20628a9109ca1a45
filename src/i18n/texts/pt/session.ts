import type { session as english } from '../en/session';
import type { Translation } from '../types';

export const session: Translation<typeof english> = {
  authentication: {
    welcomeTitle: 'Bem-vindo(a) ao {{communityName}}',
    welcomeDescription: 'Entre ou cadastre-se para participar da comunidade {{communityName}}.',
    loginTitle: 'Entre na sua conta',
    loginDescription: 'Digite o e-mail associado à sua conta na comunidade.',
    inputPlaceholder: 'Seu e-mail',
    submitButtonTitle: 'Continuar',
    signUpButtonTitle: 'Cadastrar-se',
    loginButtonTitle: 'Entrar',
    bottomText: 'Ao entrar, você concorda com os',
    signUpTerms: 'termos de serviço',
    terms: 'Termos',
    termsOfServiceLink: 'termos de serviço',
    and: 'e confirma que leu a',
    privacyPolicyLink: 'política de privacidade',
    signupTitle: 'Cadastre-se',
    dontHaveAnAccount: 'Não tem uma conta?',
    signUp: 'Cadastre-se',
    thankYouMessage: 'Confirme seu e-mail',
    confirmEmailMessage: 'Digite seu e-mail para confirmar sua conta.',
    confirm: 'Confirmar',
    authenticationErrorTitle: 'Credenciais inválidas',
    authenticationError:
      'As credenciais informadas são inválidas. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    emailNotFoundedError: 'E-mail não encontrado. Tente outro e-mail.',
    createProfile: 'Criar perfil',
    sessionEnded: 'Sua sessão terminou',
    sessionEndedDescription: 'Entre novamente para continuar.',
  },
  codeVerification: {
    title: 'Confira sua caixa de entrada',
    description: 'Enviamos um código de verificação para %{email}',
    resendCode: 'Reenviar código',
    codeResent: 'Código reenviado!',
  },
  communitySwitcher: {
    title: 'Comunidades',
  },
  communityNotFound: {
    title: 'Conteúdo não encontrado',
    description: 'Se você não é membro desta comunidade, tente abrir este link em um navegador.',
    goBack: 'Voltar',
  },
  communityNotAvailable: {
    title: 'Comunidade indisponível',
    subTitle: 'Esta comunidade não está mais ativa ou sua conta foi desativada.',
    switchCommunity: 'Trocar de comunidade',
    logout: 'Sair',
  },
  completeProfile: {
    title: 'Complete seu perfil',
    subTitle: 'Você precisa completar seu perfil para acessar esta comunidade.',
    buttonTitle: 'Completar perfil',
  },
  createProfile: {
    alertTitle: 'Crie seu perfil',
    alertText: 'Você precisa de um perfil para entrar nesta comunidade.',
    continue: 'Continuar',
  },
};
