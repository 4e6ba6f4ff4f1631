export { CalculatorPage as default } from '@/soldiers/calculator/calculator-screen-switcher';
