export { AllergyManagementScreen as default } from '@/meals/allergies/allergy-management-screen';
