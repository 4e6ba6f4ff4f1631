/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "America/Los_Angeles"}
 */
import { testServiceCalendar } from './service-calendar';

testServiceCalendar('America/Los_Angeles');
