/*
 * Notifies of a billing event with goods, currency figures and a text.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BillingNotification : OutgoingMessage
{
    public override int Type => 1220;

    public int Credits { get; set; }
    public int Gold { get; set; }
    public Goods Goods { get; set; }
    /// <summary>
    /// Refers to the text by number and does not contain it.
    /// </summary>
    public int TextId { get; set; }
    public int Tokens { get; set; }
}
