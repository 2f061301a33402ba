namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileSalaryNotification : OutgoingMessage
{
    public override int Type => 1030;

    public int Credits { get; set; }
    public DateTime NextSalaryDt { get; set; }
    public DateTime PushDt { get; set; }
}
