namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingUpdateRequest : Message
{
    public override int Type => 1994;
}
