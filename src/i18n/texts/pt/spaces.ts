import type { spaces as english } from '../en/spaces';
import type { Translation } from '../types';

export const spaces: Translation<typeof english> = {
  spaces: {
    title: 'Espaços',
    feed: 'Feed',
    members: 'Membros',
    join: 'Participar',
    joinSpace: 'Participar do espaço',
    leaveSpace: 'Sair do espaço',
    details: 'Detalhes',
    chatThreads: 'Threads',
    threads: 'Threads',
    bookmarks: 'Favoritos',
    spaceLinks: 'Links do espaço',
    notifications: 'Notificações',
    unsupported: 'Não compatível',
    all: 'Todos',
    events: 'Events',
  },
  privateSpace: {
    title: 'Espaço privado',
    description: 'Os membros precisam ser convidados para este espaço.',
  },
  leaveSpace: {
    title: 'Tem certeza de que deseja sair deste espaço?',
    content:
      'Você não receberá mais notificações deste espaço. Se ele for privado, você não poderá entrar novamente.',
  },
  lockscreen: {
    paywalls: {
      checkoutBottomSheet: {
        title: 'Opções de assinatura',
        pay: {
          lifetime: 'Pague hoje',
          monthly: 'Pague por mês',
          annual: 'Pague por ano',
          weekly: 'Pague por semana',
          three_month: 'Pague a cada três meses',
          two_month: 'Pague a cada dois meses',
          six_month: 'Pague a cada seis meses',
        },
        starting: 'A partir de',
        buyNow: 'Comprar agora',
        subscribe: 'Assinar',
        trialAvailable: 'Teste gratuito disponível para novos membros.',
        subscriptionDisclaimer: 'Cancele quando quiser. A assinatura é renovada automaticamente.',
      },
      monthly: 'Mensal',
      annual: 'Anual',
      lifetime: 'Pagamento único',
      three_month: 'Trimestral',
      two_month: 'Bimestral',
      six_month: 'Semestral',
      weekly: 'Semanal',
      unknown: 'Desconhecido',
      join: 'Participar',
      mayBePaid:
        'Talvez você já tenha pago. Pague de novo só se esse pagamento tiver sido recusado.',
      payAgain: 'Pagar de novo',
      featured: 'DESTAQUE',
      trial: 'Teste gratuito',
      price_scenarios: {
        trial_days: '{{free_trial_days}} dia(s) de teste gratuito',
        then_trial_days: 'então {{free_trial_days}} dia(s) de teste gratuito',
        upfront_payment: '{{upfront_payment_amount}} hoje',
        then_upfront_payment: 'então {{upfront_payment_amount}}',
        installment_payment: '{{count}} x {{installment_amount}} mensal',
        then_installment_payment: 'então {{count}} x {{installment_amount}} mensal',
        recurring_payment: '{{recurring_payment_amount}} mensal',
        then_recurring_payment: 'então {{recurring_payment_amount}} mensal',
      },
    },
    termsOfService: 'Termos de serviço',
    privacyPolicy: 'Política de privacidade',
    restorePurchases: 'Restaurar compras',
    restorePurchasesDescription:
      'Depois da compra, o acesso fica vinculado ao e-mail da sua conta. Para restaurar ou transferir suas compras para outra conta, entre em contato com a equipe de suporte da comunidade em {{email}}.',
    contact: 'Entrar em contato',
    cancel: 'Cancelar',
  },
};
