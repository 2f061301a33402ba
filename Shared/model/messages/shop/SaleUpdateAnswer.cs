/*
 * Answers SaleUpdateRequest with the active sale, promo strings, silent sales, shop tabs, a rush
 * discount and the next update time.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.messages;

public partial class SaleUpdateAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.SALE_UPDATE_ANSWER;
    public override int RequestType => MessageTypes.SALE_UPDATE_REQUEST;

    public SaleActive Sale { get; set; }
    public List<string> Promo { get; set; }
    public DateTime NextUpdate { get; set; }
    [Text(TextKind.Id)] public List<SaleData> SilentSales { get; set; }
    /// <summary>
    /// Holds dates by int key, apart from the SilentSales list, so set both.
    /// </summary>
    public OrderedDictionary<int, DateTime> SilentDates { get; set; }
    public List<UniversalTab> Tabs { get; set; }
    public int UpgradeRushDiscount { get; set; }
}
