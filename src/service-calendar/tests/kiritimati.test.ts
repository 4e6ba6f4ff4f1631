/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "Pacific/Kiritimati"}
 */
import { testServiceCalendar } from './service-calendar';

testServiceCalendar('Pacific/Kiritimati');
