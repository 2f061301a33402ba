namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingInfoRequest : Message
{
    public override int Type => 1990;

    public int Page { get; set; }
}
