// The router fetches each route apart, and React holds a screen back for 300 ms whenever a placeholder has just been
// shown. What the first tab needs therefore comes with the first script.
import '@expo/metro-runtime';
import './routes/_layout';
import './routes/(tabs)/_layout';
import './routes/(tabs)/index';
import 'expo-router/entry';
