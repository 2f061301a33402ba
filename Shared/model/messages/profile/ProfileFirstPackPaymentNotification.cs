/*
 * Notifies a profile of a gold payment for a given day, with the next payment time and a push
 * time.
 */
namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileFirstPackPaymentNotification : OutgoingMessage
{
    public ProfileFirstPackPaymentNotification()
    {
    }

    /// <summary>
    /// Day comes before gold here although the properties are declared the other way round; both
    /// are ints, so a swap compiles.
    /// </summary>
    public ProfileFirstPackPaymentNotification(int day, int gold, DateTime nextPaymentDt, DateTime pushDt)
    {
        Day = day;
        Gold = gold;
        NextPaymentDt = nextPaymentDt;
        PushDt = pushDt;
    }

    public override int Type => MessageTypes.REGULAR_PAYMENT_NOTIFICATION;

    public int Gold { get; set; }
    public int Day { get; set; }
    public DateTime NextPaymentDt { get; set; }
    public DateTime PushDt { get; set; }
}
