/*
 * Brings together the sales and pack offers of one player. Sale is the running one, wrapped with
 * its dates, so its presets are at Sale.Data.Presets; the other sales are plain SaleData with
 * Presets directly on them.
 */
using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.entities;

public partial class SaleUserConfiguration : PlainRecord
{
    public SaleActive Sale { get; set; }
    public List<string> Promo { get; set; }
    public DateTime NextUpdate { get; set; }
    /// <summary>
    /// Available and purchased are separate flags for each of the three packs, and setting one does
    /// not change the other.
    /// </summary>
    public bool FirstPackAvailable { get; set; }
    public bool SecondPackAvailable { get; set; }
    public bool ThirdPackAvailable { get; set; }
    public bool FirstPackPurchased { get; set; }
    public bool SecondPackPurchased { get; set; }
    public bool ThirdPackPurchased { get; set; }
    public SaleData PremiumExtensionSale { get; set; }
    public bool ThirdPackDisposable { get; set; }
    public SaleData FakeSecondAndThirdPackSale { get; set; }
    public int FakeSaleStarsMin { get; set; }
    public int FakeSaleRankMaxId { get; set; }
    public List<BoostType> BoostsPreferredList { get; set; }
    public List<SaleData> SilentSales { get; set; }
    /// <summary>
    /// Dates are looked up by number, apart from the SilentSales list, so the two have to be filled
    /// together.
    /// </summary>
    public OrderedDictionary<int, DateTime> SilentDates { get; set; }
    public List<int> SinglePacksId { get; set; }
    public List<int> PurchasedPacksId { get; set; }
    public OrderedDictionary<int, DateTime> PurchasedPacksExpireDates { get; set; }
    public List<UniversalTab> Tabs { get; set; }
    public int UpgradeRushDiscount { get; set; }
}
