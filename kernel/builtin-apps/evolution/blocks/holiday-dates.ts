/** The day of the month and the month, in every year. */
export const FIXED_HOLIDAYS = { national: '-10-01', new_year: '-01-01' } as const;

/** They follow the moon. No calendar of the device is asked: that of browsers is a day off in some years. */
export const MOON_HOLIDAYS = {
  spring: [
    '2026-02-17',
    '2027-02-06',
    '2028-01-26',
    '2029-02-13',
    '2030-02-03',
    '2031-01-23',
    '2032-02-11',
    '2033-01-31',
    '2034-02-19',
    '2035-02-08',
    '2036-01-28',
    '2037-02-15',
    '2038-02-04',
    '2039-01-24',
    '2040-02-12',
  ],
  mid_autumn: [
    '2026-09-25',
    '2027-09-15',
    '2028-10-03',
    '2029-09-22',
    '2030-09-12',
    '2031-10-01',
    '2032-09-19',
    '2033-09-08',
    '2034-09-27',
    '2035-09-16',
    '2036-10-04',
    '2037-09-24',
    '2038-09-13',
    '2039-10-02',
    '2040-09-20',
  ],
} as const;
