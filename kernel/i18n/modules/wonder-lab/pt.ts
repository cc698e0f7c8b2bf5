/*
 * Holds the Portuguese wording for the same set of activities, as plain data that is built once
 * when the module loads. A reader of the object goes from items to an activity id and then to that
 * activity's strings, or takes title, sub, hot and relax straight from the top level. The
 * vocabulary is Brazilian, for example "trem", "tênis" and "Me ajude", so new strings should keep
 * to that variety. The constant has the same export name as its Norwegian and Swedish
 * counterparts, so the module path is what tells the languages apart, and code importing several
 * of them directly must rename them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Buttons and seeds use different verb forms here: cta strings are mostly infinitives, such as
 * "Desenhar", while seeds are polite imperatives, such as "Desenhe um ícone simples de uma cor
 * só." Keep the two apart when editing. Quotes and apostrophes inside the text are typographic, as
 * in “Estou mentindo agora.” and d’água; a straight apostrophe would end the single-quoted string
 * unless escaped. Gender carries across strings too: "A primeira", "Duas de uma vez" and "Ela
 * espera" are feminine to fit "estrelas cadentes" in the meteor-shower seed, so changing that noun
 * means revisiting the three slices.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Laboratório de jogos',
  sub: 'Coisinhas para testar quando sobrar um minuto',
  hot: 'TOP',
  relax: 'RELAXAR',
  items: {
    'cat-battle': {
      title: 'Cartas de gatos',
      body: 'Transforme o seu até ele mandar',
      cta: 'Jogar',
      seed: 'Desenhe uma carta colecionável de um gato herói.',
      slices: [
        {
          title: 'Capitão Bigode',
          text: 'Cochila em toda batalha e ainda vence',
        },
        {
          title: 'Pata Laser',
          text: 'Persegue o próprio ponto vermelho',
        },
        {
          title: 'Barão Fofura',
          text: 'Enche os inimigos de pelo',
        },
      ],
    },
    'wooden-fish': {
      title: 'Peixe de madeira',
      body: 'Bata, respire, solte',
      cta: 'Bater',
      seed: 'Componha um loop calmo com um peixe de madeira.',
      slices: [
        {
          title: 'Uma preocupação a menos',
          text: 'Uma batida por algo que pode esperar',
        },
        {
          title: 'Um minuto de calma',
          text: 'Nada a fazer, ninguém a ser',
        },
        {
          title: 'Um pequeno obrigado',
          text: 'Uma batida por quem foi gentil hoje',
        },
      ],
    },
    'dream-parser': {
      title: 'Leitor de sonhos',
      body: 'Sobre o que era aquele sonho?',
      cta: 'Ler',
      seed: 'Desenhe um quadrinho curto sobre um sonho.',
      slices: [
        {
          title: 'Voar',
          text: 'Algo pesa menos do que antes',
        },
        {
          title: 'Uma escada sem fim',
          text: 'Você quer chegar antes da hora',
        },
        {
          title: 'Uma chave perdida',
          text: 'Você sabe a resposta, só não confia ainda',
        },
      ],
    },
    'meteor-shower': {
      title: 'Chuva de meteoros',
      body: 'Faça um pedido',
      cta: 'Assistir',
      seed: 'Faça um vídeo curto de uma noite com estrelas cadentes.',
      slices: [
        {
          title: 'A primeira',
          text: 'Peça algo que dê para começar amanhã',
        },
        {
          title: 'Duas de uma vez',
          text: 'Um pedido para você, outro para alguém',
        },
        {
          title: 'A lenta',
          text: 'Sem pressa. Ela espera.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarô',
      body: 'Uma carta para hoje',
      cta: 'Tirar',
      seed: 'Escreva uma leitura curta de uma carta de tarô.',
      slices: [
        {
          title: 'A Lâmpada',
          text: 'Alguém precisa do que você já sabe',
        },
        {
          title: 'A Ponte',
          text: 'Diga a primeira palavra',
        },
        {
          title: 'O Jardim',
          text: 'Cresce quando você para de puxar',
        },
      ],
    },
    'food-scan': {
      title: 'Scanner de comida',
      body: 'Prove um prato com os olhos',
      cta: 'Provar',
      seed: 'Escreva uma ficha de receita para um prato.',
      slices: [
        {
          title: 'Sopa de tomate',
          text: 'Sol, fumaça, um pouco de mel',
        },
        {
          title: 'Berinjela com missô',
          text: 'Sal, caramelo, terra quente',
        },
        {
          title: 'Bolo de limão',
          text: 'Azedinho, macio, amanteigado',
        },
      ],
    },
    'price-agent': {
      title: 'Caça-preços',
      body: 'Aprenda a reconhecer um bom preço',
      cta: 'Buscar',
      seed: 'Me ajude a achar um preço justo, passo a passo.',
      slices: [
        {
          title: 'Tênis de corrida',
          text: 'O modelo do ano passado costuma sair mais barato',
        },
        {
          title: 'Uma bicicleta usada',
          text: 'Pergunte o que foi consertado por último',
        },
        {
          title: 'Fones de ouvido',
          text: 'Espere os próximos saírem',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Masmorra pixel',
      body: 'Uma aventura curta',
      cta: 'Rolar o dado',
      seed: 'Desenhe uma sala de masmorra em pixel art.',
      slices: [
        {
          title: 'O Portão de musgo',
          text: 'Um troll quer ouvir uma charada',
        },
        {
          title: 'O Salão submerso',
          text: 'Algo zumbe debaixo d’água',
        },
        {
          title: 'O Dragão de papel',
          text: 'Só tem medo de chuva',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Quebra-paradoxo',
      body: 'Pense até rachar',
      cta: 'Quebrar',
      seed: 'Escreva um ensaio curto que desmonte um paradoxo.',
      slices: [
        {
          title: 'O navio',
          text: 'Todas as tábuas são novas. É o mesmo navio?',
        },
        {
          title: 'O mentiroso',
          text: '“Estou mentindo agora.” É verdade?',
        },
        {
          title: 'O monte',
          text: 'Qual grão faz o monte de areia?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Ciberdebate',
      body: 'Sempre do outro lado',
      cta: 'Debater',
      seed: 'Fique do outro lado e debata comigo, um ponto por vez.',
      slices: [
        {
          title: 'Abacaxi na pizza',
          text: 'Doce combina com salgado',
        },
        {
          title: 'Acordar cedo',
          text: 'As melhores ideias vêm depois da meia-noite',
        },
        {
          title: 'Livros de papel',
          text: 'Nenhuma tela cheira tão bem',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Ícones de uma cor',
      body: 'Diga mais com menos',
      cta: 'Desenhar',
      seed: 'Desenhe um ícone simples de uma cor só.',
      slices: [
        {
          title: 'Uma raposa dormindo',
          text: 'Três curvas bastam',
        },
        {
          title: 'Um farol',
          text: 'Deixe a luz vazia',
        },
        {
          title: 'Um avião de papel',
          text: 'Só as dobras',
        },
      ],
    },
    'time-machine': {
      title: 'Máquina do tempo',
      body: 'Converse com outro ano',
      cta: 'Viajar',
      seed: 'Seja um guia simpático de outra época e responda às minhas perguntas.',
      slices: [
        {
          title: 'Paris, 1900',
          text: 'Um padeiro no primeiro dia da Expo',
        },
        {
          title: 'O ano 2100',
          text: 'Uma jardineira no telhado da cidade',
        },
        {
          title: 'Egito antigo',
          text: 'Um escriba com tinta no nariz',
        },
      ],
    },
    'dream-director': {
      title: 'Diretor de sonhos',
      body: 'Um sonho em quatro cenas',
      cta: 'Filmar',
      seed: 'Faça um vídeo curto em quatro cenas.',
      slices: [
        {
          title: 'O último trem',
          text: 'Bancos vazios, um balão vermelho',
        },
        {
          title: 'Neve em junho',
          text: 'Só uma criança olha para cima',
        },
        {
          title: 'A casa de cabeça para baixo',
          text: 'Ela serve chá no teto',
        },
      ],
    },
    'retro-rpg': {
      title: 'Herói retrô',
      body: 'Quem você seria?',
      cta: 'Escolher',
      seed: 'Desenhe um herói para um RPG antigo.',
      slices: [
        {
          title: 'O Ladrão de mapas',
          text: 'Sabe todos os caminhos, menos o de casa',
        },
        {
          title: 'A Maga da sopa',
          text: 'Cura com a concha',
        },
        {
          title: 'O Cavaleiro quieto',
          text: 'Vence ouvindo',
        },
      ],
    },
    zen_breath: {
      title: 'Respiro',
      body: 'Inspire, segure, expire',
      cta: 'Respirar',
      seed: 'Escreva um texto calmo para acompanhar a respiração.',
      slices: [
        {
          title: 'O porto',
          text: 'Água parada, um barco',
        },
        {
          title: 'A floresta',
          text: 'Luz entre as árvores',
        },
        {
          title: 'A primeira neve',
          text: 'Todo som é macio',
        },
      ],
    },
    cyber_lots: {
      title: 'Varetas da sorte',
      body: 'Sacuda e veja',
      cta: 'Sacudir',
      seed: 'Escreva um horóscopo curto e gentil.',
      slices: [
        {
          title: 'Grande sorte',
          text: 'Diga sim à primeira ideia maluca de hoje',
        },
        {
          title: 'Boa sorte',
          text: 'Ligue para quem você acabou de lembrar',
        },
        {
          title: 'Pequena sorte',
          text: 'Vá pelo caminho longo. É mais bonito.',
        },
      ],
    },
  },
};
