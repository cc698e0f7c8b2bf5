/*
 * Contains the Indonesian texts shown while a cloud service is offered, confirmed and ordered. It
 * has no behaviour of its own: the object is a set of fixed strings whose keys are held to the
 * English table by the type annotation, with the imports vanishing at build time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The reader is addressed informally through the ending -mu, as in domainmu and aplikasimu, so new
 * strings should match. For {service} "Domain sendiri dan CDN", {app} "Catatan" and {cost} 50,
 * confirmBody gives "Domain sendiri dan CDN untuk “Catatan” seharga 50 kredit."
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Layanan cloud',
  availableBalance: 'Saldo tersedia',
  discountTag: 'harga anggota',
  btnOrder: 'Pesan',
  btnOrdering: 'Memesan…',
  confirmTitle: 'Pesan layanan ini?',
  confirmBody: '{service} untuk “{app}” seharga {cost} kredit.',
  ordered: '{service} sudah dipesan',
  orderFailed: 'Pemesanan gagal. Tunggu sebentar, lalu coba lagi',
  period: {
    yearly: 'per tahun',
    monthly: 'per bulan',
    days: 'selama 7 hari',
    per_use: 'sekali pakai',
  },
  services: {
    custom_domain: {
      title: 'Domain sendiri dan CDN',
      desc: 'Pakai domainmu sendiri, dengan sertifikat dan akses cepat',
    },
    vector_storage: {
      title: 'Tambahan 100 MB basis pengetahuan',
      desc: 'Ruang lebih untuk PDF dan dokumen rujukan',
    },
    dedicated_runtime: {
      title: 'Lingkungan khusus yang cepat',
      desc: 'Aplikasimu langsung terbuka tanpa antre',
    },
    cloud_snapshot: {
      title: 'Cadangan cloud dan sinkronisasi',
      desc: 'Cadangan terenkripsi di semua perangkat, bisa dipulihkan kapan saja',
    },
    spotlight_pin: {
      title: 'Tempat unggulan (7 hari)',
      desc: 'Aplikasimu di puncak Pusat Aplikasi selama 7 hari',
    },
    source_export: {
      title: 'Ekspor kode dan kontainer',
      desc: 'Seluruh kode web dan paket Docker',
    },
  },
};
