/*
 * Supplies the Spanish wording for the same sixteen activities, as a plain object whose type is
 * derived from the English constant. Both imports are type-only, so they vanish when compiled and
 * this module loads neither the English text nor defineTexts at run time. What links the two
 * languages is the set of keys plus the order of the slices. Unlike the English module, this one
 * makes no call: it just exports the object, under the same name that the English module passes as
 * a string and that the French module also exports.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * The annotation compares structure, not meaning: the values are strings that differ from the
 * English ones, so two swapped translations would still compile. Slice order therefore has to be
 * kept by hand. In cyber_lots, for example, index 0 is "Great luck" in English and "Gran suerte"
 * here, and index 2 is "Small luck" and "Pequeña suerte". The copy uses the informal tú
 * throughout, in bodies such as "Pide un deseo" as well as in seeds such as "Dibuja". Questions
 * need the opening mark too, and quoted speech sits in « » with no inner spaces. A new activity in
 * English needs its entry here under the identical id.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Laboratorio de juegos',
  sub: 'Cositas para probar cuando tengas un minuto',
  hot: 'TOP',
  relax: 'RELAX',
  items: {
    'cat-battle': {
      title: 'Cartas de gatos',
      body: 'Muta el tuyo hasta que mande',
      cta: 'Jugar',
      seed: 'Dibuja una carta coleccionable de un gato héroe.',
      slices: [
        {
          title: 'Capitán Bigotes',
          text: 'Duerme en cada batalla y aun así gana',
        },
        {
          title: 'Pata Láser',
          text: 'Persigue su propio punto rojo',
        },
        {
          title: 'Barón Pelusa',
          text: 'Llena de pelo a sus enemigos',
        },
      ],
    },
    'wooden-fish': {
      title: 'Pez de madera',
      body: 'Golpea, respira, suelta',
      cta: 'Golpear',
      seed: 'Compón un bucle tranquilo con un pez de madera.',
      slices: [
        {
          title: 'Una preocupación menos',
          text: 'Un golpe por algo que puede esperar',
        },
        {
          title: 'Un minuto de calma',
          text: 'Nada que hacer, nadie que ser',
        },
        {
          title: 'Un pequeño gracias',
          text: 'Un golpe por quien hoy fue amable',
        },
      ],
    },
    'dream-parser': {
      title: 'Lector de sueños',
      body: '¿De qué iba ese sueño?',
      cta: 'Leer',
      seed: 'Dibuja un cómic corto sobre un sueño.',
      slices: [
        {
          title: 'Volar',
          text: 'Algo pesa menos que antes',
        },
        {
          title: 'Una escalera sin fin',
          text: 'Quieres llegar antes de lo posible',
        },
        {
          title: 'Una llave perdida',
          text: 'Sabes la respuesta, pero aún no te fías',
        },
      ],
    },
    'meteor-shower': {
      title: 'Lluvia de estrellas',
      body: 'Pide un deseo',
      cta: 'Mirar',
      seed: 'Haz un vídeo corto de una noche con estrellas fugaces.',
      slices: [
        {
          title: 'La primera',
          text: 'Pide algo que puedas empezar mañana',
        },
        {
          title: 'Dos a la vez',
          text: 'Un deseo para ti, otro para alguien más',
        },
        {
          title: 'La lenta',
          text: 'Tómate tu tiempo. Espera.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Una carta para hoy',
      cta: 'Sacar',
      seed: 'Escribe una lectura breve de una carta del tarot.',
      slices: [
        {
          title: 'La Lámpara',
          text: 'Alguien necesita lo que ya sabes',
        },
        {
          title: 'El Puente',
          text: 'Di la primera palabra',
        },
        {
          title: 'El Jardín',
          text: 'Crece cuando dejas de tirar',
        },
      ],
    },
    'food-scan': {
      title: 'Escáner de comida',
      body: 'Prueba un plato con los ojos',
      cta: 'Probar',
      seed: 'Escribe una ficha de receta para un plato.',
      slices: [
        {
          title: 'Sopa de tomate',
          text: 'Sol, humo, un poco de miel',
        },
        {
          title: 'Berenjena con miso',
          text: 'Sal, caramelo, tierra cálida',
        },
        {
          title: 'Tarta de limón',
          text: 'Ácida, suave, con mantequilla',
        },
      ],
    },
    'price-agent': {
      title: 'Buscaprecios',
      body: 'Aprende a ver una buena oferta',
      cta: 'Buscar',
      seed: 'Ayúdame a encontrar un precio justo, paso a paso.',
      slices: [
        {
          title: 'Zapatillas de correr',
          text: 'El modelo del año pasado suele costar menos',
        },
        {
          title: 'Una bici usada',
          text: 'Pregunta qué se reparó por última vez',
        },
        {
          title: 'Auriculares',
          text: 'Espera a que salgan los próximos',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Mazmorra pixel',
      body: 'Una aventura corta',
      cta: 'Tirar el dado',
      seed: 'Dibuja una sala de mazmorra en pixel art.',
      slices: [
        {
          title: 'La Puerta de musgo',
          text: 'Un trol quiere oír un acertijo',
        },
        {
          title: 'La Sala hundida',
          text: 'Algo zumba bajo el agua',
        },
        {
          title: 'El Dragón de papel',
          text: 'Solo teme a la lluvia',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Rompeparadojas',
      body: 'Piensa hasta que se rompa',
      cta: 'Romper',
      seed: 'Escribe un ensayo breve que desmonte una paradoja.',
      slices: [
        {
          title: 'El barco',
          text: 'Todas las tablas son nuevas. ¿Es el mismo?',
        },
        {
          title: 'El mentiroso',
          text: '«Ahora mismo miento.» ¿Es verdad?',
        },
        {
          title: 'El montón',
          text: '¿Qué grano hace el montón de arena?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Ciberdebate',
      body: 'Siempre del otro lado',
      cta: 'Discutir',
      seed: 'Ponte del otro lado y debate conmigo, un punto cada vez.',
      slices: [
        {
          title: 'Piña en la pizza',
          text: 'Lo dulce va con lo salado',
        },
        {
          title: 'Madrugar',
          text: 'Las mejores ideas llegan tras medianoche',
        },
        {
          title: 'Libros de papel',
          text: 'Ninguna pantalla huele tan bien',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Iconos de un color',
      body: 'Di más con menos',
      cta: 'Dibujar',
      seed: 'Dibuja un icono sencillo de un solo color.',
      slices: [
        {
          title: 'Un zorro dormido',
          text: 'Bastan tres curvas',
        },
        {
          title: 'Un faro',
          text: 'Deja la luz vacía',
        },
        {
          title: 'Un avión de papel',
          text: 'Solo los pliegues',
        },
      ],
    },
    'time-machine': {
      title: 'Máquina del tiempo',
      body: 'Habla con otro año',
      cta: 'Viajar',
      seed: 'Haz de guía amable de otra época y responde a mis preguntas.',
      slices: [
        {
          title: 'París, 1900',
          text: 'Un panadero el primer día de la Expo',
        },
        {
          title: 'El año 2100',
          text: 'Una jardinera en la azotea de la ciudad',
        },
        {
          title: 'Antiguo Egipto',
          text: 'Un escriba con tinta en la nariz',
        },
      ],
    },
    'dream-director': {
      title: 'Director de sueños',
      body: 'Un sueño en cuatro planos',
      cta: 'Rodar',
      seed: 'Haz un vídeo corto en cuatro planos.',
      slices: [
        {
          title: 'El último tren',
          text: 'Asientos vacíos, un globo rojo',
        },
        {
          title: 'Nieve en junio',
          text: 'Solo un niño mira arriba',
        },
        {
          title: 'La casa del revés',
          text: 'Sirve té en el techo',
        },
      ],
    },
    'retro-rpg': {
      title: 'Héroe retro',
      body: '¿Quién serías?',
      cta: 'Elegir',
      seed: 'Dibuja un héroe para un viejo juego de rol.',
      slices: [
        {
          title: 'El Ladrón de mapas',
          text: 'Conoce todos los caminos menos el de casa',
        },
        {
          title: 'La Maga de la sopa',
          text: 'Cura con el cucharón',
        },
        {
          title: 'El Caballero callado',
          text: 'Gana escuchando',
        },
      ],
    },
    zen_breath: {
      title: 'Respiro',
      body: 'Inspira, aguanta, espira',
      cta: 'Respirar',
      seed: 'Escribe un texto tranquilo para respirar.',
      slices: [
        {
          title: 'El puerto',
          text: 'Agua quieta, una barca',
        },
        {
          title: 'El bosque',
          text: 'Luz entre los árboles',
        },
        {
          title: 'La primera nieve',
          text: 'Todo suena suave',
        },
      ],
    },
    cyber_lots: {
      title: 'Palitos de la suerte',
      body: 'Agita y mira',
      cta: 'Agitar',
      seed: 'Escribe un horóscopo breve y amable.',
      slices: [
        {
          title: 'Gran suerte',
          text: 'Di que sí a la primera idea rara de hoy',
        },
        {
          title: 'Buena suerte',
          text: 'Llama a quien acabas de recordar',
        },
        {
          title: 'Pequeña suerte',
          text: 'Toma el camino largo. Es más bonito.',
        },
      ],
    },
  },
};
