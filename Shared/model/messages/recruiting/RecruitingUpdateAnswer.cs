namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitingUpdateAnswer : ConfirmationMessage
{
    public override int Type => 1995;

    public bool RewardAvailable { get; set; }
}
