/*
 * Maps each payment scenario to the texts that tell its steps, in one table for instalments and
 * one for subscriptions. getScenarioText picks the table by the type of the web price, drops the
 * null steps and joins the rest in the order written here, so moving an entry changes what the
 * member reads.
 */
import type { PaywallPriceScenario } from '@/data/spaces/lockScreenRecords';
import type { english } from '@/i18n/texts/english';

/**
 * Taken from the English texts, so that a step naming a text which doesn't exist there fails to
 * compile.
 */
type ScenarioText = keyof typeof english.lockscreen.paywalls.price_scenarios;

/** What is paid and when, step by step; a step without a text is not told. */
type Scenarios = Record<PaywallPriceScenario, Record<string, ScenarioText | null>>;

/**
 * For trial_then_value the card tells the trial days and then the instalments. The value entry
 * also serves any scenario that the table doesn't know.
 */
export const INSTALLMENT_SCENARIOS: Scenarios = {
  trial_then_upfront_then_value: {
    free_trial: 'trial_days',
    then_upfront_payment: 'then_upfront_payment',
    then_installment_payment: 'then_installment_payment',
  },
  upfront_then_trial_then_value: {
    upfront_payment: 'upfront_payment',
    then_trial_days: 'then_trial_days',
    then_installment_payment: 'then_installment_payment',
  },
  trial_then_value: {
    free_trial: 'trial_days',
    then_installment_payment: 'then_installment_payment',
  },
  upfront_then_value: {
    upfront_payment: 'upfront_payment',
    then_installment_payment: 'then_installment_payment',
  },
  value: { installment_payment: 'installment_payment' },
};

export const SUBSCRIPTIONS_SCENARIOS: Scenarios = {
  trial_then_upfront_then_value: {
    free_trial: 'trial_days',
    then_upfront_payment: 'then_upfront_payment',
    then_recurring_payment: 'then_recurring_payment',
  },
  upfront_then_trial_then_value: {
    upfront_payment: 'upfront_payment',
    then_trial_days: 'then_trial_days',
    then_recurring_payment: 'then_recurring_payment',
  },
  trial_then_value: { free_trial: 'trial_days', then_recurring_payment: 'then_recurring_payment' },
  upfront_then_value: {
    upfront_payment: 'upfront_payment',
    then_recurring_payment: 'then_recurring_payment',
  },
  // The headline says it all.
  value: { recurring_payment: null },
};
