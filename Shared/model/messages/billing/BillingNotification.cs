using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BillingNotification : OutgoingMessage
{
    public override int Type => MessageTypes.BILLING_NOTIFICATION;

    public int Gold { get; set; }
    public int Credits { get; set; }
    public int Tokens { get; set; }
    public int TextId { get; set; }
    public Goods Goods { get; set; }
}
