/*
 * Notifies of a gift box with its item, value and colour, plus the data for a bar.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class GiftBoxNotificationMessage : OutgoingMessage
{
    public override int Type => 2404;

    public List<int> BarColors { get; set; }
    public int BarEnd { get; set; }
    public int BarStart { get; set; }
    /// <summary>
    /// An integer like BarStrTemplate, although both names suggest text.
    /// </summary>
    public int BarStrInfo { get; set; }
    public int BarStrTemplate { get; set; }
    public List<int> BarValues { get; set; }
    public int Color { get; set; }
    public LotteryItem Item { get; set; }
    public int Value { get; set; }
}
