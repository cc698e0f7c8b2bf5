/*
 * Gives the router the screen for paths that no route matches.
 */
import { NotFoundScreen } from '@/kernel/shell/links/not-found-screen';

export default NotFoundScreen;
