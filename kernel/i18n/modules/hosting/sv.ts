/*
 * Swedish texts for the hosting choice, pairing short labels and badges with a name and
 * description for one public and four private plans. Everything is a constant string; amounts that
 * vary are marked by slots in braces.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Monthly credits come through {credits}, but the yearly 1,000 is part of the text. Likewise "90
 * %" and "~10 $" are written into recYearlyBadge and again into private_yearly, so a price change
 * touches both.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Att skapa den kostar {credits} krediter (~{usd})',
  balance: 'Saldo: {balance}',
  title: 'Vem får använda den?',
  planFree: 'Gratis för alltid',
  planYearly: '1,000 krediter/år',
  planMonthly: '{credits} krediter/mån',
  recFreeBadge: 'Rekommenderas',
  recYearlyBadge: 'Spara 90 % · ~10 $/år',
  plans: {
    shared_free: {
      name: 'Offentlig',
      description:
        'Öppen för alla, gratis för dig för alltid, och hälften av varje köp får du i krediter',
    },
    private_monthly_light: {
      name: 'Privat lätt',
      description: 'Bara du ser den, med lite datorkraft',
    },
    private_monthly_standard: {
      name: 'Privat standard',
      description: 'Bara för dig, snabb även när mycket händer',
    },
    private_monthly_pro: {
      name: 'Privat pro',
      description: 'För företag, med egen datorkraft för AI',
    },
    private_yearly: {
      name: 'Privat exklusiv',
      description: 'Ett år bara för dig, 90 % billigare (~10 $/år) och mycket pålitlig',
    },
  },
};
