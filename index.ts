/*
 * Loads the router's entry first, then starts the app.
 */
import 'expo-router/entry';
import { startApp } from '@/kernel/shell/boot/start-app';

startApp();
