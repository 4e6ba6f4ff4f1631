export { CalculatorPage as default } from '@/soldiers/calculator/route/calculator-screen-switcher';
