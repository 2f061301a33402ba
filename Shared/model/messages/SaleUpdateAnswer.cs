/*
 * Confirms SaleUpdateRequest with the current sale, silent sales and their dates, promo strings,
 * shop tabs and the time of the next update. The collections stay null until filled.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.messages;

public partial class SaleUpdateAnswer : ConfirmationMessage
{
    public override int Type => 1251;

    public DateTime NextUpdate { get; set; }
    public List<string> Promo { get; set; }
    public SaleActive Sale { get; set; }
    public OrderedDictionary<int, DateTime> SilentDates { get; set; }
    public List<SaleData> SilentSales { get; set; }
    public List<UniversalTab> Tabs { get; set; }
    public int UpgradeRushDiscount { get; set; }
}
