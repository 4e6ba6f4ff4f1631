/**
 * @jest-environment ./src/service-calendar/tests/zone-environment.js
 * @jest-environment-options {"zone": "Asia/Seoul"}
 */
import { testServiceCalendar } from './service-calendar';

testServiceCalendar('Asia/Seoul');
