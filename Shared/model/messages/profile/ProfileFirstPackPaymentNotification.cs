namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileFirstPackPaymentNotification : OutgoingMessage
{
    public override int Type => 1031;

    public int Day { get; set; }
    public int Gold { get; set; }
    public DateTime NextPaymentDt { get; set; }
    public DateTime PushDt { get; set; }
}
