import { validateEmail } from '@/domain/validators/validateEmail';

export const isValidEmailAddress = (text: string) => validateEmail(text).type === 'valid';
