export { useOnceOnline } from '@/components';
