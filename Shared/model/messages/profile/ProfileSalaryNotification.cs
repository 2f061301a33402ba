/*
 * Notifies a profile of a credits salary, with the next salary time and a push time.
 */
namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileSalaryNotification : OutgoingMessage
{
    public ProfileSalaryNotification()
    {
    }

    /// <summary>
    /// The two dates share a type, so swapping them compiles unnoticed.
    /// </summary>
    public ProfileSalaryNotification(int credits, DateTime nextSalaryDt, DateTime pushDt)
    {
        Credits = credits;
        NextSalaryDt = nextSalaryDt;
        PushDt = pushDt;
    }

    public override int Type => MessageTypes.SALARY_NOTIFICATION;

    public int Credits { get; set; }
    public DateTime NextSalaryDt { get; set; }
    public DateTime PushDt { get; set; }
}
