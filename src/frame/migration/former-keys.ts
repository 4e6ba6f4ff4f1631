/** Where the previous generation of the app kept its session. */
export const V3_AUTH_KEY = 'key:login_info';

// Its records, each a list as JSON.
export const V3_USER_KEY = 'key:user_v3';
export const V3_ALLERGY_KEY = 'key:selectedAllergy';
export const V3_DELICIOUS_FOOD_MENU_KEY = 'key:selectedFoodKeywords';
export const V3_VACATION_KEY = 'key:vacations';
export const V3_VACATION_SCHEDULE_KEY = 'key:vacationSchedules';

/** The session isn't among them: it neither starts the upload nor goes with it. */
export const V3_MIGRATE_KEYS = [
  V3_USER_KEY,
  V3_ALLERGY_KEY,
  V3_DELICIOUS_FOOD_MENU_KEY,
  V3_VACATION_KEY,
  V3_VACATION_SCHEDULE_KEY,
];
